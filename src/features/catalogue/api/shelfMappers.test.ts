/*
 * Checks how shelf items get their fitment label, and how SKU details become a product's price.
 * The label depends on the vehicle in the shared store as well as on the part.
 */
import { store } from '@/core/store/store';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import { mapShelfItemResponseRA } from './shelfMappers';
import { mapSkuDetailsForProduct } from './skuDetails';
import type { ProductListReply } from './wire';

test.each([
  ['2.0L 4 cyl', 'FIT'],
  ['', 'NEED_MORE_INFO'],
])('a part with restrictions, and a vehicle with the engine "%s": %s', async (engine, fitment) => {
  // The engine is the only difference between the two rows. An empty one is falsy and counts as
  // unknown, so the part's restriction stays open.
  store.dispatch(setVehicleState({ defaultVehicle: { engine } as GarageVehicle }));
  const part = { itemId: '1', vehicleFitmentFlag: true, applicationQuestions: ['With sport suspension'] };
  const categoryProducts = { skuRecords: [part] } as ProductListReply;
  const { productList } = await mapShelfItemResponseRA({ categoryProducts, vehicleId: '3301191' });
  expect(productList[0]!.vehicleFitmentLabel).toBe(fitment);
});

test('a part without stock data still gets its price', () => {
  const sku = {
    availabilityInfoVO: { skuId: '1' },
    skuPricingAndAvailability: { skuId: '1', retailPrice: 5 },
  };
  // The numeric price 5 comes out as the string '5', and null in place of the stock data gives
  // false, not an error.
  expect(mapSkuDetailsForProduct([sku], null, '1')).toMatchObject({ price: '5', nddAvailable: false });
});
