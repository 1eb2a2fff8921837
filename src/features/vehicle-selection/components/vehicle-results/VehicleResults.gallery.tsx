/*
 * Shows the results panel with two sample vehicles. Their names also serve as ids, so they must
 * differ.
 */
import { VehicleResultsList } from './LookupScreen';

const names = ['2013 Volkswagen Jetta 2.0L 4 cyl', '2013 Volkswagen Jetta 2.0L 4 cyl Turbo Diesel'];

export default {
  'two matches': (
    <VehicleResultsList
      vehicleResults={names.map((name) => ({ vehicleId: name, vehicleDisplayName: name }))}
      onPressSelectedVehicle={() => {}}
    />
  ),
};
