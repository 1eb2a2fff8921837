import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { settle, startTestShop } from '@/core/http/testShop';
import { store } from '@/core/store/store';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';
import { getDefaultVehicle, initialState, setVehicleState } from '@/features/garage/state/vehiclesSlice';
import { getAcesVehiclesByLicensePlate } from '../api/licensePlateApi';
import { saveFoundVehicle } from './saveFoundVehicle';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop({ fetchVehiclesThunk });
});
afterAll(() => shop.backEnd.stop());

test('the vehicle that the decoder has saved becomes the default one, even if the page header fails', async () => {
  await shop.reset('member with a vehicle and a store');
  store.dispatch(setMonetateFlagsState({ useACESEndpoints: true }));
  await store.dispatch(fetchVehiclesThunk());
  const [truck] = (await getAcesVehiclesByLicensePlate('TRK205', 'NE'))!;
  shop.backEnd.reply({ path: '/ecomm/b2c/v3/page/header', status: 400 });

  const details = { vehicleAddType: 'License Plate' } as const;
  expect(await settle(saveFoundVehicle(truck!, details))).toMatchObject({
    vehicleName: '2015 Ford F-150 5.0L V8',
  });
  expect(getDefaultVehicle(store.getState())?.model).toBe('F-150');

  // The app must not show a vehicle as the default one that it couldn't load.
  shop.backEnd.reply({ path: '/ecomm/b2c/v2/currentUser/vehicles', status: 500 });
  store.dispatch(setVehicleState(initialState));
  expect(await settle(saveFoundVehicle(truck!, details))).toBeNull();

  store.dispatch(setMonetateFlagsState({ useACESEndpoints: false }));
  expect(await saveFoundVehicle(truck!, details)).toBeNull();
});
