/*
 * Tests how the fitment of a search result becomes the label of a product. Each record is mapped
 * twice, first with a default vehicle in the store and then without one, where the label must be
 * unknown whatever the record says. The mapper reads the vehicle from the same store that the test
 * changes.
 */
import { store } from '@/core/store/store';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { mapShelfItemResponseAces } from './acesProductMapper';
import type { AcesSkuRecord } from './wire';

const civic = { vehicleId: '1', displayName: '2019 Honda Civic' } as GarageVehicle;

// The spread keeps a key whose value is undefined, so the last two cases differ: one record has
// the field without a value, the other lacks the field.
test.each<[string, Partial<AcesSkuRecord>, string]>([
  ['fits', { vehicleFitment: { vehicleFit: 'FIT' } }, 'FIT'],
  ['may fit', { vehicleFitment: { vehicleFit: 'NEED_MORE_INFO' } }, 'NEED_MORE_INFO'],
  ['does not fit', { vehicleFitment: { vehicleFit: 'DOES_NOT_FIT' } }, 'DOESNOTFIT'],
  ['has no vehicle', { vehicleFitment: { vehicleFit: 'NEEDS_BASE_VEHICLE' } }, 'UNKNOWN'],
  ['comes with an empty fitment', { vehicleFitment: undefined }, 'UNKNOWN'],
  ['comes without a fitment', {}, 'NEED_MORE_INFO'],
])('the fitment of a part that %s, which is unknown without a vehicle', async (_, fitment, label) => {
  const getLabel = async () =>
    (await mapShelfItemResponseAces({ skuRecords: [{ itemId: 1, ...fitment } as AcesSkuRecord] }))
      .productList[0]!.vehicleFitmentLabel;
  store.dispatch(setVehicleState({ defaultVehicle: civic }));
  expect(await getLabel()).toBe(label);
  store.dispatch(setVehicleState({ defaultVehicle: null }));
  expect(await getLabel()).toBe('UNKNOWN');
});
