import { store } from '@/core/store/store';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import { mapShelfItemResponseRA } from './shelfMappers';
import type { ProductListReply } from './wire';

test.each([
  ['2.0L 4 cyl', 'FIT'],
  ['', 'NEED_MORE_INFO'],
])('a part for certain versions, and a vehicle with the engine "%s": %s', async (engine, fitment) => {
  store.dispatch(setVehicleState({ defaultVehicle: { engine } as GarageVehicle }));
  const part = { itemId: 1, vehicleFitmentFlag: true, applicationQuestions: ['With sport suspension'] };
  const categoryProducts = { skuRecords: [part] } as ProductListReply;
  const { productList } = await mapShelfItemResponseRA({ categoryProducts, vehicleId: '3301191' });
  expect(productList[0]!.vehicleFitmentLabel).toBe(fitment);
});
