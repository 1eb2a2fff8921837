import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollapsibleSection, colors } from '@/components/kv-mobile-components';
import { applyMask, DATE_MASK } from '@/components/kv-mobile-components/text-field/applyMask';
import { Title } from '@/components/kv-mobile-components/typography';
import { CreditCardInput } from '@/features/checkout/components/card-entry/CreditCardInput';
import type { CreditCardInputProps } from '@/features/checkout/components/card-entry/useCardParts';
import { DefaultCardIconV2 } from './DefaultCardIconV2';

interface CreditCardProps extends CreditCardInputProps {
  disabled: boolean;
  isSelected: boolean;
  onSelect: () => void;
  /** Whose card it is. */
  children: ReactNode;
}

/** No month begins with a digit above 1, so a zero goes before it. */
const completeMonth = (text: string) => (text.charAt(0) > '1' ? applyMask(`0${text}`, DATE_MASK) : text);

export const CreditCard = ({
  disabled,
  isSelected,
  onSelect,
  children,
  onExpirationDateChange,
  ...card
}: CreditCardProps) => (
  <CollapsibleSection
    disabled={disabled}
    isSelected={isSelected}
    onSelect={onSelect}
    accessibilityLabel="Credit/Debit Card Payment Option"
    testID="credit-card-container"
    renderHeader={() => (
      <View style={styles.header}>
        <DefaultCardIconV2 fill={disabled ? colors.gray2 : undefined} />
        <Title color={disabled ? colors.gray2 : undefined} style={styles.title}>
          Credit/Debit Card
        </Title>
      </View>
    )}
  >
    <CreditCardInput
      {...card}
      onExpirationDateChange={(text) => onExpirationDateChange(completeMonth(text))}
    />
    <View style={styles.billing}>{children}</View>
  </CollapsibleSection>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontWeight: '600' },
  billing: { marginTop: 20 },
});
