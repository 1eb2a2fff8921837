/*
 * Lists a shipment's parts under a heading for their vehicle and turns each order line into the
 * flat item that `ProductCell` draws. Below a part there may be a button that opens the review
 * modal with that line's data.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Title } from '@/components/kv-mobile-components/typography';
import { BorderlessButton } from '../../components/BorderlessButton';
import type { OrderLine, OrderVehicleGroup } from '../../state/orderRecords';
import { ProductCell } from './ProductCell';

/**
 * `vehicleName` and `categoryId` serve as React keys, so names must be unique within the list and
 * ids within their group.
 */
interface ShipmentPartsProps {
  groups: readonly OrderVehicleGroup[];
  /** Some parts need a warning there. */
  isSentToCalifornia: boolean;
  /**
   * Applies to the whole shipment, but a line without a `skuNumber` still gets no review button.
   */
  mayBeReviewed: boolean;
}

/** The parts of a shipment, grouped by vehicle. */
export function ShipmentParts({ groups, isSentToCalifornia, mayBeReviewed }: ShipmentPartsProps) {
  const navigation = useNavigation();
  const writeReview = ({ imageUrl, skuNumber, partNumber, name }: OrderLine) =>
    navigation.navigate('SubmitReviewModal', { productInfo: { imageUrl, skuNumber, partNumber, name } });

  // `Number` gives NaN for an undefined price and 0 for an empty text; `ProductCell` leaves out
  // the price in both cases. A missing `detailsUrl` becomes '', which disables the cell.
  return groups.map(({ vehicleName, items }) => (
    <View key={vehicleName} style={styles.group}>
      <Title role="heading">{vehicleName}</Title>
      {items.map((line) => (
        <View key={line.categoryId}>
          <ProductCell
            item={{
              price: Number(line.price),
              productName: line.name,
              partNumber: line.partNumber,
              quantity: line.quantity,
              imageUrl: line.imageUrl,
              prop65: line.prop65,
              warranty: line.warrantyMonths,
              skuNumber: line.skuNumber,
              detailsUrl: line.detailsUrl ?? '',
            }}
            prop65={isSentToCalifornia}
          />
          {mayBeReviewed && !!line.skuNumber && (
            <BorderlessButton
              title="Write A Review"
              label={`Write A Review of ${line.name}`}
              onPress={() => writeReview(line)}
            />
          )}
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({ group: { gap: 8 } });
