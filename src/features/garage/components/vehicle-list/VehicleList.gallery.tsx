/*
 * Sample renderings of the vehicle rows and of the drawings used around them. The handlers do
 * nothing, so a press has no result.
 */
import { View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import type { GarageVehicle } from '../../state/vehicleRecords';
import { CarDrawing } from '../drawings/CarDrawing';
import { NoVehicleAnimation } from '../drawings/NoVehicleAnimation';
import { VehicleCell } from './VehicleCell';

/**
 * The name doubles as the id, which the list below uses as its key, so the names must differ. The
 * cast allows the other fields to be left out; without an image URL each row shows the drawing.
 */
const vehicle = (displayName: string, aliasName = '') =>
  ({ vehicleId: displayName, displayName, aliasName }) as GarageVehicle;

/**
 * One without a nickname, one with a short one, and one where both texts are too long for their
 * lines.
 */
const vehicles = [
  vehicle('2018 Toyota Camry 2.5L 4 cyl'),
  vehicle('2012 Ford Mustang GT 5.0L V8', 'Weekend'),
  vehicle(
    '2012 Mercedes-Benz Sprinter 3500 High Roof 170 in. WB 3.0L V6 Turbo Diesel',
    'The delivery van that never starts when it rains',
  ),
];

export default {
  'the vehicles to choose from': (
    <View style={{ padding: 16, backgroundColor: colors.gray1 }}>
      {vehicles.map((vehicle) => (
        <VehicleCell
          key={vehicle.vehicleId}
          vehicle={vehicle}
          onCellPress={() => {}}
          onMenuPress={() => {}}
        />
      ))}
    </View>
  ),
  drawings: (
    <View style={{ flexDirection: 'row', gap: 16, alignItems: 'center' }}>
      <CarDrawing width={160} />
      <NoVehicleAnimation />
    </View>
  ),
};
