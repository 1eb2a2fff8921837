/*
 * Runs the garage's reads and changes through the app's store against a test back end, whose
 * answers can be delayed, dropped, lost or replaced. Each test starts by resetting the shop and
 * loading a garage, because the store and the back end are shared by all tests. `show` then stores
 * a change as a screen would, and `getDefaultVehicleIds` compares the app, the cookies and the
 * back end. Many tests start a slow request, wait until it has been sent, and make a change before
 * its answer arrives.
 */
import { getACESEndpointsEnabled, setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { parseCookieString, readCookies } from '@/core/cookies/cookies';
import { getRequest } from '@/core/http/requests';
import { settle, startTestShop, until } from '@/core/http/testShop';
import { signOutLocally } from '@/core/session/signOut';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { store } from '@/core/store/store';
import { getAcesVehiclesByLicensePlate } from '@/features/vehicle-selection/api/licensePlateApi';
import { findVehicle } from '../../../../backend/world/vehicles/vehicles';
import { createVin } from '../../../../backend/world/vehicles/vin';
import { addCatalogueVehicle } from '../api/addCatalogueVehicle';
import { fetchVehicles } from '../api/garageRequests';
import { editVehicle, removeDefaultVehicle, removeVehicle, updatePreferredVehicle } from '../api/vehicleApi';
import type { GarageVehicle } from './vehicleRecords';
import { initialState, setVehicleState, type VehiclesState } from './vehiclesSlice';
import { fetchVehiclesThunk } from './vehicleThunks';

/**
 * Vehicles of the "member with many vehicles". The Ford is the default one after a reset.
 */
const CAMRY = '90052302';
const MUSTANG = '90052303';
const FORD = '90052301';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop({ fetchVehiclesThunk });
});
afterAll(() => shop.backEnd.stop());

const garage = () => store.getState().vehicles;
/**
 * Searches only the list, not `defaultVehicle`. Tests look a vehicle up right before they use it,
 * since each stored change replaces the garage.
 */
const find = (id: string) => garage().vehicles.find(({ vehicleId }) => vehicleId === id)!;

/** The default vehicle according to the app, its cookies and the back end. */
async function getDefaultVehicleIds() {
  const cookies = parseCookieString((await readCookies()).text);
  // The answer is only compared, not dispatched, so a difference between store and back end stays
  // visible.
  const theirs = await fetchVehicles();
  return [garage().defaultVehicle, { vehicleId: cookies.preferredVehicleId }, theirs?.defaultVehicle].map(
    (vehicle) => vehicle?.vehicleId,
  );
}

/** Stores the result, as screens do. False if the change has failed. */
const show = async (change: Promise<VehiclesState | undefined>) => {
  const result = await change;
  // A failed change resolves to undefined, and the store then keeps what it had.
  if (result) store.dispatch(setVehicleState(result));
  return !!result;
};

/**
 * Looks at the requests since they were last cleared. A test that has already read the same path
 * must clear them first, or `until` would return at once.
 */
const wasAsked = (path: string) => shop.requests().some((request) => request.path.endsWith(path));

describe.each([false, true])('with the vehicle catalogue flag %s', (useACESEndpoints) => {
  beforeEach(async () => {
    await shop.reset('member with many vehicles');
    store.dispatch(setMonetateFlagsState({ useACESEndpoints }));
    // Empties the garage after the reset, so that the counts below can only come from the read
    // that follows.
    store.dispatch(setVehicleState(initialState));
    await store.dispatch(fetchVehiclesThunk());
  });

  test('the app, its cookies and the back end have the same default vehicle after every change', async () => {
    // Without this check, both runs could use the same back end unnoticed.
    expect(getACESEndpointsEnabled(store.getState())).toBe(useACESEndpoints);
    expect(garage()).toMatchObject({ vehicleCount: 3, hasFetchedOtherVehicles: true });

    await show(updatePreferredVehicle(find(CAMRY)));
    expect(await getDefaultVehicleIds()).toEqual([CAMRY, CAMRY, CAMRY]);
    // Deleting the default vehicle doesn't promote another one: all three sources report none. Of
    // the 3 vehicles, 2 remain at the end.
    await show(removeVehicle(garage().defaultVehicle!, false));
    expect(await getDefaultVehicleIds()).toEqual([undefined, undefined, undefined]);
    await show(updatePreferredVehicle(find(MUSTANG)));
    await show(removeDefaultVehicle());
    expect(await getDefaultVehicleIds()).toEqual([undefined, undefined, undefined]);
    expect(garage().vehicles).toHaveLength(2);
    // No change may leave a loading tag behind, as the screen would stay blocked.
    expect(store.getState().loading).toEqual([]);
  });

  test('of two trucks of the same model, the chosen one becomes the default', async () => {
    // Decoding a VIN made for the default truck's model adds a second such truck, which becomes
    // the default: 3 vehicles become 4.
    const vin = createVin(findVehicle(garage().defaultVehicle?.catalogVehicleId)!, 42);
    await getRequest('/ecomm/b2c/v2/currentUser/vehicles/vehicleDecoder', { vin });
    await store.dispatch(fetchVehiclesThunk());
    const twin = garage().defaultVehicle?.vehicleId;
    expect(garage().vehicleCount).toBe(4);
    // The Ford and its twin differ in their ids but not in their model, so a match by model alone
    // could pick the wrong one.
    for (const id of [CAMRY, FORD, CAMRY, twin!]) {
      await show(updatePreferredVehicle(find(id)));
      expect(garage().defaultVehicle?.vehicleId).toBe(id);
    }
  });
});

describe('when the back end is slow or fails', () => {
  beforeEach(async () => {
    await shop.reset('member with many vehicles');
    store.dispatch(setMonetateFlagsState({ useACESEndpoints: true }));
    await store.dispatch(fetchVehiclesThunk());
    shop.backEnd.clearRequests();
  });

  test('the later of two choices wins, even if its answer comes first', async () => {
    // Only the first request, for the Camry, is held back for 60 ms. The Mustang's isn't delayed,
    // yet it has to stay the default once both are done.
    shop.backEnd.reply({ path: '/ecomm/b2c/v2/ymme/updatePreferredVehicle', delayMs: 60, times: 1 });
    await Promise.all([CAMRY, MUSTANG].map((id) => show(updatePreferredVehicle(find(id)))));
    expect(await getDefaultVehicleIds()).toEqual([MUSTANG, MUSTANG, MUSTANG]);
  });

  test.each([{ status: 500 }, { status: 200 }])(
    'a late answer from before a change does not undo it: %p',
    async ({ status }) => {
      // An empty garage, which would bring the count from 3 down to 0 if the late answer were
      // stored.
      const before = { vehiclesInfo: [] };
      shop.backEnd.reply({
        path: '/ecomm/b2c/v2/currentUser/vehicles',
        status,
        body: before,
        delayMs: 60,
        times: 1,
      });
      const late = store.dispatch(fetchVehiclesThunk());
      // The read has to be on its way before the change starts, or its answer wouldn't be an old
      // one.
      await until(() => wasAsked('/vehicles'));
      await show(updatePreferredVehicle(find(CAMRY)));
      await settle(late);
      expect(garage()).toMatchObject({ defaultVehicle: { vehicleId: CAMRY }, vehicleCount: 3 });
    },
  );

  test('a late answer from before an edit does not bring the old details back', async () => {
    const path = '/ecomm/b2c/v2/currentUser/vehicles';
    // Reads the garage now and replays it 60 ms late, so the answer still has the old alias when
    // the edit is done.
    shop.backEnd.reply({ path, body: await getRequest<never>(path), delayMs: 60, times: 1 });
    shop.backEnd.clearRequests();
    const late = store.dispatch(fetchVehiclesThunk());
    await until(() => wasAsked(path));
    await editVehicle({ ...garage().defaultVehicle!, aliasName: 'Rusty' });
    await late;
    expect(garage().defaultVehicle?.aliasName).toBe('Rusty');
  });

  test.each([
    ['is shown while a newer one is in flight', 30, 300, 1],
    ['does not replace a newer one', 300, 30, 3],
  ])('an older list %s', async (_, olderMs, newerMs, firstCount) => {
    // In the first case the older list arrives after 30 ms and the newer after 300, so the single
    // old vehicle is shown first. In the second, the newer list with 3 vehicles arrives first and
    // has to stay.
    const path = '/ecomm/b2c/v2/currentUser/vehicles';
    const older = { vehiclesInfo: [{ vehicleId: 'old', vehicleName: 'Older' }] };
    store.dispatch(setVehicleState(initialState));
    shop.backEnd.reply({ path, body: older, delayMs: olderMs, times: 1 });
    const reads = [store.dispatch(fetchVehiclesThunk())];
    // The second reply is set up only after the first request was sent, so each read gets the
    // answer meant for it.
    await until(() => wasAsked(path));
    shop.backEnd.reply({ path, delayMs: newerMs, times: 1 });
    reads.push(store.dispatch(fetchVehiclesThunk()));

    await Promise.race(reads);
    expect(garage().vehicleCount).toBe(firstCount);
    await Promise.all(reads);
    expect(await getDefaultVehicleIds()).toEqual([FORD, FORD, FORD]);
  });

  test('a failed change leaves the garage unchanged, and the next one works', async () => {
    const before = garage();
    // The first attempt gets an error status, the second an answer without a garage. Both count as
    // failures, and the third attempt gets the normal answer.
    shop.backEnd.reply({ path: '/ecomm/b2c/v2/ymme', status: 500, times: 1 });
    shop.backEnd.reply({ path: '/ecomm/b2c/v2/ymme', body: {}, times: 1 });
    expect(await show(updatePreferredVehicle(find(CAMRY)))).toBe(false);
    expect(await show(updatePreferredVehicle(find(CAMRY)))).toBe(false);
    expect(garage()).toEqual(before);
    expect(store.getState().loading).toEqual([]);
    expect(await show(updatePreferredVehicle(find(CAMRY)))).toBe(true);
  });

  test('a change succeeds even if its reply is lost', async () => {
    shop.backEnd.reply({ path: '/ecomm/b2c/v2/ymme', loseAnswer: true, times: 1 });
    expect(await show(updatePreferredVehicle(find(CAMRY)))).toBe(true);
    shop.backEnd.reply({ path: '/ecomm/b2c/v2/currentUser/vehicles/', loseAnswer: true, times: 2 });
    expect(await show(removeVehicle(find(MUSTANG), false))).toBe(true);
    expect(await show(removeDefaultVehicle())).toBe(true);
    // One of 3 vehicles was deleted, and the second change only took away the default.
    expect(garage()).toMatchObject({ defaultVehicle: null, vehicleCount: 2 });

    shop.backEnd.reply({ path: '*/vehicleDecoder', loseAnswer: true, times: 1 });
    expect(await settle(getAcesVehiclesByLicensePlate('TRK205', 'NE'))).toHaveLength(1);
    // Leaves no default vehicle, so that the Camry can only become it through the add below.
    await show(removeDefaultVehicle());

    const { year, makeId, modelId, vehicleQuestionsIds } = find(CAMRY) as Required<GarageVehicle>;
    // Repeats the Camry's own attributes unless another engine is given. The count therefore stays
    // at 2: the vehicle is found in the garage and not added twice. A rejection becomes undefined,
    // which `show` takes as a failure.
    const add = (engineVinId = vehicleQuestionsIds.engineVinId) =>
      addCatalogueVehicle({
        acesVehicleAttributes: {
          year: Number(year),
          makeId,
          makeName: 'Toyota',
          modelId,
          modelName: 'Camry',
          engineIds: { engineVinId },
        },
      }).catch(() => undefined);
    const path = '/ecomm/b2c/v3/currentUser/vehicles';
    shop.backEnd.reply({ path, loseAnswer: true, times: 1 });
    expect(await show(add())).toBe(true);
    expect(garage()).toMatchObject({ defaultVehicle: { vehicleId: CAMRY }, vehicleCount: 2 });
    // A different engine makes it a different vehicle.
    shop.backEnd.reply({ path, status: 500, times: 1 });
    expect(await show(add(99))).toBe(false);
  });

  test('a change fails when no answer comes in time', async () => {
    // The delay is longer than a change waits here, so it counts as failed and the Ford stays.
    shop.backEnd.reply({ path: '/ecomm/b2c/v2/ymme', delayMs: 500, times: 1 });
    expect(await settle(show(updatePreferredVehicle(find(CAMRY))))).toBe(false);
    expect(garage().defaultVehicle?.vehicleId).toBe(FORD);
  });

  test('a late page header does not write the previous vehicle into the cookies', async () => {
    const path = '/ecomm/b2c/v3/page/header';
    // This header was read while the Ford was the default, and it arrives after the Camry was
    // chosen.
    shop.backEnd.reply({ path, body: await getRequest<never>(path), delayMs: 60, times: 1 });
    shop.backEnd.clearRequests();
    const late = fetchUserHeaderDetailsData();
    await until(() => wasAsked(path));
    await show(updatePreferredVehicle(find(CAMRY)));
    await late;
    expect(await getDefaultVehicleIds()).toEqual([CAMRY, CAMRY, CAMRY]);
  });

  test('the garage is kept when a read fails, and the next read works', async () => {
    const before = garage();
    // Three drops cover one and a half reads: the first read uses up two with its retry, and the
    // second read loses one attempt before its retry succeeds.
    shop.backEnd.reply({ path: '/ecomm/b2c/v2/currentUser/vehicles', drop: true, times: 3 });
    await settle(store.dispatch(fetchVehiclesThunk()));
    // The vehicles stay as they were. Only the two flags tell that the read has failed.
    expect(garage()).toEqual({ ...before, hasFetchedOtherVehicles: false, hasFailed: true });
    await settle(store.dispatch(fetchVehiclesThunk())); // `fetchVehicles` retries once
    expect(garage().vehicleCount).toBe(3);
  });

  test('the garage is read again when the other back end becomes responsible for it', async () => {
    store.dispatch(setMonetateFlagsState({ useACESEndpoints: false }));
    const path = '/ecomm/b2c/v1/currentUser/vehicles';
    shop.backEnd.reply({ path, delayMs: 40 });
    const reading = store.dispatch(fetchVehiclesThunk());
    await until(() => wasAsked(path));
    // The flag changes while the v1 request is in flight, so the same read has to end with a
    // request to v2.
    store.dispatch(setMonetateFlagsState({ useACESEndpoints: true }));
    await reading;
    expect(shop.requests().at(-1)?.path).toBe('/ecomm/b2c/v2/currentUser/vehicles');
  });

  test('late answers do not bring back data after a sign-out', async () => {
    // Two delayed answers, one for the read and one for the change, so both arrive after the
    // sign-out.
    shop.backEnd.reply({ path: '/ecomm/b2c/v2', delayMs: 60, times: 2 });
    const late = [store.dispatch(fetchVehiclesThunk()), show(updatePreferredVehicle(find(CAMRY)))];
    await until(() => wasAsked('/updatePreferredVehicle'));
    shop.backEnd.situation('guest');
    await store.dispatch(signOutLocally());
    await Promise.all(late);
    expect(garage()).toMatchObject({ defaultVehicle: null, vehicleCount: 0 });
    expect((await readCookies()).text).not.toContain(CAMRY);
  });
});

test('the only vehicle is deleted in two steps, and a vehicle without an id is not deleted', async () => {
  await shop.reset('member with a vehicle and a store');
  store.dispatch(setMonetateFlagsState({ useACESEndpoints: false }));
  await store.dispatch(fetchVehiclesThunk());
  const civic = garage().defaultVehicle!;
  shop.backEnd.clearRequests();

  // An empty id is turned down before any request is sent.
  expect(await removeVehicle({ ...civic, vehicleId: '' }, true)).toBeUndefined();
  expect(shop.requests()).toEqual([]);
  await show(removeVehicle(civic, true));
  // The order matters: the vehicle first stops being the default and is then deleted by its id.
  expect(shop.requests().map(({ method, path }) => `${method} ${path}`)).toEqual([
    'DELETE /ecomm/b2c/v1/currentUser/vehicles/defaultVehicle',
    `DELETE /ecomm/b2c/v1/currentUser/vehicles/${civic.vehicleId}`,
  ]);
  expect(garage().vehicleCount).toBe(0);
});

test('when only the first step of deleting the only vehicle works, there is no default vehicle', async () => {
  await shop.reset('member with a vehicle and a store');
  await store.dispatch(fetchVehiclesThunk());
  const civic = garage().defaultVehicle!;
  // The deletion by id fails at every attempt, while the request that removes the default goes
  // through. The `$` limits the second rule to the garage's own path, where one read is dropped.
  shop.backEnd.reply({ path: `/ecomm/b2c/*/vehicles/${civic.vehicleId}`, drop: true });
  shop.backEnd.reply({ path: '/ecomm/b2c/*/vehicles$', drop: true, times: 1 });

  expect(await show(removeVehicle(civic, true))).toBe(false);
  // `show` stores nothing after a failure, so the missing default shows that `removeVehicle` has
  // stored the result of its first step itself.
  expect(garage()).toMatchObject({ defaultVehicle: null, vehicles: [civic] });
  expect(await getDefaultVehicleIds()).toEqual([undefined, undefined, undefined]);
});
