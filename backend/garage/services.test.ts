/*
 * Runs the service history against a real back end over HTTP. One test follows a single record
 * through its life, so its steps depend on each other: the id from the first save is used to
 * change, find and delete the record.
 */
import { start } from '../start';
import { createTestClient } from '../testClient';

let backEnd: Awaited<ReturnType<typeof start>>;
// The void keeps the started back end from becoming the result of the hook.
beforeAll(async () => void (backEnd = await start(0)));
afterAll(() => backEnd.stop());

const vehicles = '/ecomm/b2c/v1/currentUser/vehicles';
const truck = '90052301';

test('services are listed in pages, and can be added, changed and deleted', async () => {
  backEnd.situation('member with many vehicles');
  const { call } = createTestClient(backEnd.url);
  const list = async (dateRange: string, pageNumber = 1) =>
    (await call('GET', `${vehicles}/${truck}/serviceHistory?dateRange=${dateRange}&pageNumber=${pageNumber}`))
      .body;
  const save = async (change: object) => (await call('POST', `${vehicles}/serviceHistory`, change)).body;

  const pages = await Promise.all([1, 2, 3, 4].map((page) => list('2015-2019', page)));
  const lengths = pages.map((page) => page.vehicleServiceHistory.length);
  // This holds for 20 to 30 records. With 25, the pages have 10, 10, 5 and 0.
  expect(lengths).toEqual([10, 10, pages[0].totalCount - 20, 0]);

  const service = {
    vehicleId: truck,
    addingEmptyNewItem: 'true',
    itemName: 'Headlight bulb',
    action: 'replace',
    mileage: '90000',
    vehicleCurrentMileage: '90000',
    dateCompleted: '07/04/2022',
  };
  const { serviceItemId } = await save(service);
  // Loads the list again on every call, so each check sees the current state. The service is dated
  // 2022 and falls in that range.
  const added = async () =>
    (await list('2022')).vehicleServiceHistory.find(({ id }: { id: string }) => id === serviceItemId);
  expect(await added()).toMatchObject({ itemName: 'Headlight bulb', mileageCompleted: '90000' });
  // The mileage of 90000 is below the known 128950, so the estimate must not change.
  expect((await call('GET', vehicles)).body.vehiclesInfo[0].estimatedMileage).toBe('128950');

  await save({ ...service, serviceItemId, addingEmptyNewItem: 'false', partCost: '12.99' });
  expect(await added()).toMatchObject({ partCost: '12.99' });
  // Both errors come back together, and the valid mileage adds none.
  expect(await save({ ...service, itemName: '', dateCompleted: '01/01/2090' })).toEqual({
    formExceptions: ['Item Name is required.', 'The date of a service can’t be in the future.'],
  });

  const address = `${vehicles}/${truck}/serviceHistory/${serviceItemId}`;
  expect((await call('DELETE', address)).body).toBeTruthy();
  expect(await added()).toBeUndefined();
  // The record is gone by now, so a second deletion finds nothing.
  expect((await call('DELETE', address)).status).toBe(404);
});
