/*
 * Runs a part type search against the test shop with the vehicle catalogue switched on, then
 * checks both the mapped labels and the bodies of the requests that were sent.
 */
import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { startTestShop } from '@/core/http/testShop';
import { dispatch } from '@/core/store/storeAccess';
import { parseVehicle } from '@/features/garage/api/vehicleMappers';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import { generalSearchQueryNew } from './partTypeSearch';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());

test('a search with a landing page is sent again without the vehicle type', async () => {
  await shop.reset('guest');
  dispatch(setMonetateFlagsState({ useACESEndpoints: true }));
  const baseVehicle = { year: 2019, makeId: 59, modelId: 1 };
  // The stored vehicle has its year as the text '2019', but the requests are expected to carry the
  // number 2019.
  const attributes = { ...baseVehicle, vehicleTypeId: 5 };
  dispatch(
    setVehicleState({
      defaultVehicle: parseVehicle({ acesVehicleAttributes: { ...attributes, year: '2019' } }),
    }),
  );

  const { products } = await generalSearchQueryNew({ searchText: 'oil change' });
  expect(products?.list.map(({ label }) => label)).toEqual(['Oil Filters', 'Motor Oil']);
  const bodies = shop.requests().map(({ body }) => body as { baseVehicle: object; deviceType?: string });
  // The order matters: the full vehicle goes first without a device type, then the vehicle without
  // vehicleTypeId as 'app'.
  expect(bodies.map((body) => [body.baseVehicle, body.deviceType])).toEqual([
    [attributes, undefined],
    [baseVehicle, 'app'],
  ]);
});
