/*
 * Offers PayPal and Google Pay as payment options, both built on CollapsibleSection with a header
 * of their own and no content below it. Selection and the disabled state come from the parent
 * through the section's props.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollapsibleSection, colors } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import { GooglePayIcon, PayPalLogo } from '../paymentIcons';

type WalletOptionProps = Omit<ComponentProps<typeof CollapsibleSection>, 'renderHeader' | 'children'>;

/**
 * The label comes after the spread, so a caller can't replace it. The disabled flag is taken out
 * of the props because the logo needs it too, to turn grey.
 */
export const PayPal = ({ disabled, ...others }: WalletOptionProps) => (
  <CollapsibleSection
    {...others}
    disabled={disabled}
    accessibilityLabel="PayPal payment option"
    renderHeader={() => <PayPalLogo tint={disabled ? colors.gray2 : undefined} />}
  />
);

interface GooglePayOptionProps extends WalletOptionProps {
  /** The card that was selected in Google Pay. */
  cardLabel?: string;
}

/**
 * The headerStyle goes to the header's inner view, last in the list so that it wins, and isn't
 * passed to the section.
 */
export const GooglePayOption = ({
  cardLabel = '',
  disabled,
  headerStyle,
  ...others
}: GooglePayOptionProps) => (
  <CollapsibleSection
    {...others}
    disabled={disabled}
    testID="g-pay-button"
    accessibilityLabel="Google Pay payment option"
    renderHeader={() => (
      <View style={[styles.header, disabled && styles.disabled, headerStyle]}>
        <View style={styles.mark}>
          <GooglePayIcon />
        </View>
        {!!cardLabel && (
          <Body size={2} semiBold numberOfLines={1}>
            {cardLabel}
          </Body>
        )}
      </View>
    )}
  />
);

/**
 * The Google Pay icon takes no tint, so a disabled header is faded instead.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  disabled: { opacity: 0.35 },
  mark: { width: 56, aspectRatio: 1.88, marginRight: 8 },
});
