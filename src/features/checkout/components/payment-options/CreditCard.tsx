import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollapsibleSection, colors } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';
import { CreditCardInput } from '../card-entry/CreditCardInput';
import type { CreditCardInputProps } from '../card-entry/useCardParts';
import { DefaultCardIconV2 } from './DefaultCardIconV2';

interface CreditCardProps extends CreditCardInputProps {
  disabled: boolean;
  isSelected: boolean;
  onSelect: () => void;
  /** Whose card it is. */
  children: ReactNode;
}

export const CreditCard = ({ disabled, isSelected, onSelect, children, ...card }: CreditCardProps) => (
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
    <CreditCardInput {...card} />
    <View style={styles.billing}>{children}</View>
  </CollapsibleSection>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontWeight: '600' },
  billing: { marginTop: 20 },
});
