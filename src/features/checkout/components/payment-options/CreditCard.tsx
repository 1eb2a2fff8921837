import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollapsibleSection, colors } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';
import { Path, Svg } from '@/platform/svg';
import type { CreditCardDetails } from '../../api/placeOrder';
import { CreditCardInput } from '../card-entry/CreditCardInput';
import { useCardEntry } from '../card-entry/useCardEntry';

export const DefaultCardIconV2 = ({ fill }: { fill?: string }) => (
  <Svg aria-hidden viewBox="0 0 24 18" width={24} height={18}>
    <Path
      d="M2 0h20a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-20a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2zM2 2v14h20v-14zM2 4h20v3h-20zM4 11h5v2h-5zM11 11h3v2h-3z"
      fill={fill || '#484848'}
    />
  </Svg>
);

interface CreditCardProps {
  /** The accepted card types, such as "VISA". */
  availableCards: readonly string[];
  /** Called with each complete card, and with undefined while the card is incomplete. */
  onCard: (card?: CreditCardDetails) => void;
  disabled: boolean;
  isSelected: boolean;
  onSelect: () => void;
  /** The billing address. */
  children: ReactNode;
}

export function CreditCard({
  availableCards,
  onCard,
  disabled,
  isSelected,
  onSelect,
  children,
}: CreditCardProps) {
  // The card data is kept here, because the section below unmounts its content when another payment method is selected.
  const entry = useCardEntry(onCard);
  return (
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
      <CreditCardInput {...entry} availableCards={availableCards} />
      <View style={styles.billing}>{children}</View>
    </CollapsibleSection>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontWeight: '600' },
  billing: { marginTop: 20 },
});
