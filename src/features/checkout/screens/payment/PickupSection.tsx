import { StyleSheet, View } from 'react-native';
import { BOPUSBlock } from '../../components/order-blocks/BOPUSBlock';
import type { CheckoutSummary } from '../../state/checkoutRecords';

interface PickupSectionProps {
  bopus: NonNullable<CheckoutSummary['bopus']>;
  /** Told which of the groups it is about. */
  onShowInstructions: (index: number) => void;
}

/** What is picked up at the store. */
export const PickupSection = ({ bopus, onShowInstructions }: PickupSectionProps) => (
  <View style={styles.section}>
    {bopus.groups.map(({ shipmentId, items }, index) => (
      <BOPUSBlock
        key={shipmentId}
        items={items}
        pickUpAddress={bopus.pickUpAddress}
        isLast={index === bopus.groups.length - 1}
        showProp65Warning={bopus.pickUpAddress.state === 'CA'}
        onBottomSheetOpen={() => onShowInstructions(index)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 16, padding: 16 } });
