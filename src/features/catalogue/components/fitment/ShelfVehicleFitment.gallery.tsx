import { StyleSheet, View } from 'react-native';
import { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { ShelfVehicleFitment } from './ShelfVehicleFitment';

const createTile = (vehicleName?: string) => (
  <View style={styles.tile}>
    {Object.values(VehicleFitment).map((label) => (
      <ShelfVehicleFitment key={label} vehicleFitmentLabel={label} vehicleName={vehicleName} seoUrl="" />
    ))}
  </View>
);

/** The width next to the picture on a small phone. */
const styles = StyleSheet.create({ tile: { width: 216 } });

export default {
  'every answer': createTile('2015 Ford F-150 XLT'),
  'a long name': createTile('2013 Volkswagen Jetta SportWagen 2.0L 4 cyl Turbo Diesel'),
  'no vehicle': createTile(),
};
