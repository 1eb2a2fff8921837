import { act, screen } from '@testing-library/react-native';
import { press, findText, startApp, until } from './phone';

test('a customer retries the list of recalls, and reads one', async () => {
  const backEnd = await startApp('member with a vehicle and a store');
  await press('Vehicle');
  await findText(/Civic/);

  // No button opens this screen.
  const { appNavigationContainerRef: navigation } =
    require('@/navigation/navigationRef') as typeof import('@/navigation/navigationRef');
  const { store } = require('@/core/store/store') as typeof import('@/core/store/store');
  const { getDefaultVehicle } =
    require('@/features/garage/state/vehiclesSlice') as typeof import('@/features/garage/state/vehiclesSlice');
  const vehicle = getDefaultVehicle(store.getState())!;
  expect(vehicle.hasRecalls).toBe(true);
  const path = `/ecomm/b2c/v1/currentUser/vehicles/${vehicle.vehicleId}/recalls`;
  backEnd.reply({ path, status: 500, times: 1 });
  await act(async () =>
    navigation.navigate('Tab', {
      screen: 'VehicleTab',
      params: { screen: 'Recall', params: { vehicle }, initial: false },
    }),
  );
  await press('Try again');
  await findText('12/01/23');
  await press(/Fuel Pump May Fail/);
  const getPages = () =>
    screen.UNSAFE_root.findAll(({ props }) => /stall while driving/.test(props.source?.html));
  await until(() => expect(getPages()).not.toHaveLength(0));
});
