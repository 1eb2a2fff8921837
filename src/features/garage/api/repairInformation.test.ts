import { startTestShop } from '@/core/http/testShop';
import { store } from '@/core/store/store';
import { fetchVehiclesThunk } from '../state/vehicleThunks';
import {
  getCarSpecificationCategory,
  getCarSpecificationDetails,
  getComponentLocationDetails,
  getComponentsLocation,
  getRepairGuides,
  getRepairGuidesDetails,
} from './repairInformationApi';
import {
  addOrEditService,
  getVehicleMaintenanceActions,
  getVehicleServicesHistory,
  removeServiceHistoryItem,
} from './serviceHistoryApi';

const CIVIC = { vehicleId: '90041177', catalogVehicleId: '3301191' };

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
beforeEach(async () => {
  await shop.reset('member with a vehicle and a store');
  await store.dispatch(fetchVehiclesThunk());
});
afterAll(() => shop.backEnd.stop());

const oilChange = {
  vehicleId: CIVIC.vehicleId,
  serviceItemId: '',
  itemName: 'Engine oil',
  action: 'change',
  dateCompleted: '06/01/2026',
  mileage: '61,480',
  additionalInfo: '',
  brand: '',
  otherItem: '',
  laborCost: '',
  laborProvider: '',
  otherCost: '',
  partCost: '',
  partProvider: '',
  partNumber: '',
};

test('a service is added, edited and deleted', async () => {
  const read = () => getVehicleServicesHistory({ vehicleId: CIVIC.vehicleId });
  const before = await read();
  await addOrEditService(oilChange);
  const { data, totalCount } = await read();
  expect(totalCount).toBe(before.totalCount! + 1);
  const added = data.find(({ dateCompleted }) => dateCompleted === '06/01/2026')!;
  expect(added).toMatchObject({ itemName: 'Engine oil', mileage: '61480', additionalInfo: null });

  await addOrEditService({ ...oilChange, serviceItemId: added.serviceItemId, brand: 'Own' }, true);
  expect((await read()).data).toContainEqual(expect.objectContaining({ brand: 'Own' }));
  expect(await removeServiceHistoryItem(CIVIC.vehicleId, added.serviceItemId)).toBeTruthy();
  expect(await read()).toEqual(before);

  shop.backEnd.clearRequests();
  expect(await removeServiceHistoryItem(CIVIC.vehicleId, '')).toBeUndefined();
  expect(shop.requests()).toEqual([]);
});

test.each([
  [{ totalCount: 0, vehicleServiceHistory: null }, 0],
  [{}, null],
])('the reply %j gives the total count %p', async (body, totalCount) => {
  shop.backEnd.reply({ path: '*serviceHistory', body });
  const history = await getVehicleServicesHistory({ vehicleId: CIVIC.vehicleId });
  expect(history).toEqual({ data: [], totalCount });
});

test('a service is logged only once when the reply is lost', async () => {
  const path = '/ecomm/b2c/v1/currentUser/vehicles/serviceHistory';
  const dateCompleted = '06/01/2021';
  shop.backEnd.reply({ path, method: 'POST', status: 500, times: 1 });
  await expect(addOrEditService({ ...oilChange, dateCompleted })).rejects.toThrow('500');
  shop.backEnd.reply({ path, method: 'POST', loseAnswer: true, times: 1 });
  await addOrEditService({ ...oilChange, dateCompleted });
  const { data } = await getVehicleServicesHistory({ ...CIVIC, dateRange: '2021' });
  expect(data.filter((service) => service.dateCompleted === dateCompleted)).toHaveLength(1);
});

test('a rejected service fails with the back end’s message', async () => {
  const formExceptions = ['The mileage is too low.', 'And the date is wrong.'];
  const path = '/ecomm/b2c/v1/currentUser/vehicles/serviceHistory';
  shop.backEnd.reply({ path, body: { formExceptions }, times: 1 });
  await expect(addOrEditService(oilChange)).rejects.toThrow(formExceptions[0]);
  shop.backEnd.reply({ path, status: 204 });
  await expect(addOrEditService(oilChange)).rejects.toThrow('empty');
});

test('repair guides lead from a chapter to a page', async () => {
  const [chapter] = await getRepairGuides(CIVIC.vehicleId);
  const sections = await getRepairGuidesDetails(chapter!.pageId, 1);
  const titles = await getRepairGuidesDetails(sections.guides[0]!.pageId, 2);
  const page = await getRepairGuidesDetails(titles.guides[0]!.pageId, 3);
  expect(page).toEqual({ guides: [], html: expect.stringContaining('<') });
});

test('specifications, component locations and maintenance are loaded, and a failure is not taken for an empty list', async () => {
  const { catalogVehicleId } = CIVIC;
  const [topic] = await getCarSpecificationCategory(catalogVehicleId);
  const [category] = await getCarSpecificationCategory(catalogVehicleId, topic!.specificationId);
  expect(await getCarSpecificationDetails(catalogVehicleId, category!.specificationId)).not.toEqual([]);

  const parts = await getComponentsLocation(catalogVehicleId, 20);
  expect(parts).toHaveLength(3);
  expect(await getComponentLocationDetails(catalogVehicleId, parts[0]!.partId)).toMatchObject(parts[0]!);
  expect(await getComponentLocationDetails(catalogVehicleId, 'none')).toBeUndefined();

  const [group] = await getVehicleMaintenanceActions(CIVIC.vehicleId, 60000, 65000, 'normal');
  expect(group?.distance).toMatch(/^\d+$/);

  shop.backEnd.reply({ path: '/ecomm/b2c/v1/currentUser/vehicles', status: 500 });
  await expect(getCarSpecificationCategory(catalogVehicleId)).rejects.toThrow('500');
  expect(await getVehicleServicesHistory(CIVIC)).toEqual({ data: [], totalCount: null });
});
