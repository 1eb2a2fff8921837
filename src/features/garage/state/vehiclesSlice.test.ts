import type { GarageVehicle } from './vehicleRecords';
import {
  hasVehicles,
  initialState,
  setVehicleState,
  updateVehicleDetails,
  vehiclesReducer,
  type VehiclesState,
} from './vehiclesSlice';

const vehicle = (vehicleId: string, nickName = '') => ({ vehicleId, nickName }) as GarageVehicle;
const garage: VehiclesState = {
  defaultVehicle: vehicle('1'),
  vehicles: [vehicle('2'), vehicle('3'), vehicle('4')],
  vehicleCount: 4,
  hasFetchedOtherVehicles: true,
  hasFailed: false,
};

test('an edited vehicle keeps its place in the garage', () => {
  const edit = (id: string) => vehiclesReducer(garage, updateVehicleDetails(vehicle(id, 'Red')));

  expect(edit('1')).toEqual({ ...garage, defaultVehicle: vehicle('1', 'Red') });
  expect(edit('3')).toEqual({ ...garage, vehicles: [vehicle('2'), vehicle('3', 'Red'), vehicle('4')] });
  expect(edit('5')).toEqual(garage);
});

test('a customer without a default vehicle still has vehicles', () => {
  const vehicles = vehiclesReducer(garage, setVehicleState({ defaultVehicle: null, showVehicleSnack: true }));

  expect(vehicles).toEqual({ ...garage, defaultVehicle: null, showVehicleSnack: true });
  expect(hasVehicles({ vehicles })).toBe(true);
  expect(hasVehicles({ vehicles: initialState })).toBe(false);
});
