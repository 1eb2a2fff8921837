import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { colors } from '@/components/kv-mobile-components';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import type { ProductFinderData, ProductFinderItem } from '../../state/productRecords';
import { hasExplanation, ProductFinderCellFactory } from './ProductFinderCellFactory';
import { VehicleFront } from './VehicleFront';

const MOST_COLUMNS = 3;

interface ProductFinderProps {
  vehicleInfo: GarageVehicle | null;
  productFinder?: ProductFinderData;
}

/** What the customer's vehicle takes, such as the size of its battery. */
export function ProductFinder({ vehicleInfo, productFinder }: ProductFinderProps) {
  const navigation = useNavigation();
  if (!vehicleInfo || !productFinder) return null;

  const { header = '', description, warningMessage, productFinderItems: items } = productFinder;
  if (items.length > MOST_COLUMNS) {
    notifyAboutError('productFinderItemsLength is greater than 3', { productFinder });
    return null;
  }
  const explain = (item: ProductFinderItem) => {
    const { tooltipHeader: title = '', tooltipContent: body } = item;
    if (hasExplanation(item)) navigation.navigate('ProductFinderBottomSheet', { title, body });
  };

  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.vehicle}>
          <Caption>Item Specifications For Your</Caption>
          <Title size={5}>{vehicleInfo.displayName}</Title>
        </View>
        <View style={styles.picture}>
          <VehicleFront />
        </View>
      </View>
      <View style={styles.columns}>
        {items.map((item, index) => (
          <View
            key={index}
            testID={`product-finder-item-${index}`}
            style={[styles.column, index < items.length - 1 && styles.ruled]}
          >
            <ProductFinderCellFactory productFinderItem={item} itemCount={items.length} onPress={explain} />
          </View>
        ))}
      </View>
      {((!!header && !!description) || !!warningMessage) && (
        <Button
          variant="secondary"
          style={styles.button}
          textStyle={styles.label}
          onPress={() =>
            navigation.navigate('FullSpecificationBottomSheet', { header, description, warningMessage })
          }
        >
          SEE FULL SPECIFICATION
        </Button>
      )}
    </View>
  );
}

export default ProductFinder;

const styles = StyleSheet.create({
  card: {
    margin: 8,
    borderWidth: 1,
    borderColor: colors.gray1,
    borderRadius: 16,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  top: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16, backgroundColor: colors.gray1 },
  vehicle: { flex: 8, paddingLeft: 16 },
  picture: { flex: 2, alignItems: 'flex-end', paddingRight: 16 },
  columns: { flexDirection: 'row', paddingVertical: 8 },
  column: { flex: 1, justifyContent: 'center' },
  ruled: { borderRightWidth: 1, borderRightColor: colors.gray2 },
  button: { margin: 16 },
  label: { fontSize: 16 },
});
