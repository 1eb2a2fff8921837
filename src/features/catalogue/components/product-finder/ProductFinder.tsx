import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { colors } from '@/components/kv-mobile-components';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { Path, Svg } from '@/platform/svg';
import type { ProductFinderData, ProductFinderItem } from '../../state/productRecords';
import { hasExplanation, ProductFinderCellFactory } from './ProductFinderCellFactory';

const DISC = 'M25.5 .5a25.5 25.5 0 1 1 0 51a25.5 25.5 0 1 1 0-51z';
const CAR =
  'M17.2 17.4C17.6 16 18.6 15 20 15H31C32.4 15 33.4 16 33.8 17.4L36 24.2C37.2 24.8 38 26 38 27.4V37.5C38 38.3 37.3 39 36.5 39H35C34.2 39 33.5 38.3 33.5 37.5V36H17.5V37.5C17.5 38.3 16.8 39 16 39H14.5C13.7 39 13 38.3 13 37.5V27.4C13 26 13.8 24.8 15 24.2z';
const WINDSCREEN = 'M19.6 18H31.4L33.3 24H17.7z';
const LAMPS = 'M17.5 28a2 2 0 1 1 0 4a2 2 0 1 1 0-4zM33.5 28a2 2 0 1 1 0 4a2 2 0 1 1 0-4zM22 29.2h7v1.8h-7z';

/** A car, seen from the front. */
const VehicleFront = () => (
  <Svg viewBox="0 0 51 52" width={52} height={52} aria-hidden testID="product-finder-vehicle-image">
    <Path d={DISC} fill={colors.gray6} />
    <Path d={CAR} fill={colors.white} />
    <Path d={WINDSCREEN + LAMPS} fill={colors.gray6} />
  </Svg>
);

const MAX_COLUMNS = 3;

interface ProductFinderProps {
  vehicleInfo: GarageVehicle | null;
  productFinder?: ProductFinderData;
}

/** Shows which specifications the vehicle needs, such as the size of the battery. */
export function ProductFinder({ vehicleInfo, productFinder }: ProductFinderProps) {
  const navigation = useNavigation();
  if (!vehicleInfo || !productFinder) return null;

  const { header = '', description, warningMessage, productFinderItems: items } = productFinder;
  if (items.length > MAX_COLUMNS) {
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
