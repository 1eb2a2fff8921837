import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { DividedSection } from '../../components/DividedSection';
import { BOPUSBlock } from '../../components/order-blocks/BOPUSBlock';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import type { OrderSheetsHandle } from './OrderSheets';

interface PickupSectionProps {
  checkout: CheckoutSummary;
  /** They include the pickup instructions. */
  sheets: RefObject<OrderSheetsHandle | null>;
}

export const PickupSection = ({ checkout: { bopus, sth }, sheets }: PickupSectionProps) =>
  bopus && (
    <DividedSection top={!sth}>
      <View style={styles.section}>
        {bopus.groups.map(({ shipmentId, items }, index) => (
          <BOPUSBlock
            key={shipmentId}
            items={items}
            pickUpAddress={bopus.pickUpAddress}
            isLast={index === bopus.groups.length - 1}
            showProp65Warning={bopus.pickUpAddress.state === 'CA'}
            onBottomSheetOpen={() => sheets.current?.openPickupInstructions(index)}
          />
        ))}
      </View>
    </DividedSection>
  );

const styles = StyleSheet.create({ section: { gap: 16, padding: 16 } });
