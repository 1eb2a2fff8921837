/*
 * Runs the store searches and the choice of a store against a test shop that answers for both the
 * back end and the store locator. One shop serves the whole run, so its data, the locator's
 * address and the loaded user are set up again before each test. Tests that need an unusual answer
 * set it with `reply` before the call, then check the mapped records, the app's state, the cookie
 * or the recorded requests.
 */
import { parseCookieString, readCookies } from '@/core/cookies/cookies';
import { FETCH_GLOBAL_CONFIG, mapGlobalConfigFlags } from '@/core/configuration/globalConfig';
import { startTestShop } from '@/core/http/testShop';
import { fetchAllUserData } from '@/core/session/sessionApi';
import { store } from '@/core/store/store';
import { setStore } from '../state/setStore';
import { getPreferredStore } from '../state/storesSlice';
import { fetchSisterStores, fetchStoresBySearchText } from './storeApi';

const SEARCH = '/v2/accounts/me/locations/geosearch';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
// The order matters: the shop's data must be in place before the user data loads from it, and the
// requests are cleared last so that those of the setup don't count as the test's own.
beforeEach(async () => {
  await shop.reset('guest with a vehicle and a store');
  configure(`${shop.backEnd.origins.storeLocator}/v2/accounts/`);
  await fetchAllUserData();
  shop.backEnd.clearRequests();
});
afterAll(() => shop.backEnd.stop());

/**
 * The URL must end with a slash, because the search appends `me` and the path directly to it.
 * Without a URL, the search rejects before it sends a request.
 */
const configure = (url?: string) =>
  store.dispatch({
    type: FETCH_GLOBAL_CONFIG,
    payload: mapGlobalConfigFlags({ YEXT_URL: url, YEXT_API_KEY: 'local-store-locator-key' }),
  });
const chosen = () => getPreferredStore(store.getState())?.storeNum;

test('a search by town, ZIP code or position lists the nearest store first', async () => {
  for (const [place, nearest] of [
    ['Lincoln,NE', '2140'],
    ['KansasCity', '2203'],
    ['80301', '2320'],
    ['33.4,-111.94', '2414'],
  ] as const) {
    const found = await fetchStoresBySearchText(place);
    expect([place, found[0]?.storeNum]).toEqual([place, nearest]);
    // `miles` is a text, so it is compared as a number: as texts, "10" would come before "9".
    const miles = found.map((one) => Number(one.miles));
    expect(miles).toEqual([...miles].sort((one, other) => one - other));
  }
  // A place without stores gives an empty list, not a rejection.
  expect(await fetchStoresBySearchText('Nowhere')).toEqual([]);
});

test('the hours, closed days and holidays from the locator become days of the week', async () => {
  const byNumber = new Map((await fetchStoresBySearchText('41.26,-95.93')).map((one) => [one.storeNum, one]));
  expect(byNumber.get('2107')).toMatchObject({
    hoursSun: { open: '9:00 am', close: '8:00 pm', open24Hours: false, isHoliday: false },
    twentyFourHrStore: false,
    storeTemporaryClosed: false,
  });
  // A day counts as open for 24 hours when both its opening and its closing time map to "12:00
  // am".
  expect(byNumber.get('2115')).toMatchObject({
    hoursMon: { open: '12:00 am', open24Hours: true },
    twentyFourHrStore: true,
  });
  // A closed Sunday gives empty times, but the store still has hours for other days, so it isn't
  // temporarily closed.
  expect(byNumber.get('2132')).toMatchObject({
    hoursSun: { open: '', close: '' },
    storeTemporaryClosed: false,
  });
  expect(byNumber.get('2124')).toMatchObject({ status: false, openCode: false });
  expect(byNumber.get('2127')).toMatchObject({ storeTemporaryClosed: true });

  // Thanksgiving is on the next Thursday. The holiday on 2 December is more than a week away.
  jest.setSystemTime(new Date('2026-11-23T12:00:00'));
  // The clock stands on a Monday. The regular hours cover only weekdays 2 and 5, Monday and
  // Thursday, so Tuesday and Wednesday can get times only from a holiday. Of the two entries for
  // 24 November, one is skipped because it has regular hours, and the other has no `hours`, so it
  // changes nothing.
  shop.backEnd.reply({
    path: SEARCH,
    body: {
      response: {
        locations: [
          {
            id: '1',
            hours: '2:07:30:21:00,5:07:30:21:00',
            holidayHours: [
              { date: '2026-11-26', hours: '', isRegularHours: false },
              { date: '2026-11-23', hours: '10:00:16:00', isRegularHours: false },
              { date: '2026-11-24', hours: '10:00:16:00', isRegularHours: true },
              { date: '2026-11-24', isRegularHours: false },
              { date: '2026-12-02', hours: '10:00:16:00', isRegularHours: false },
            ],
          },
        ],
        locationDistances: [{ id: '1', distanceMiles: 2.5 }],
      },
    },
  });
  // Monday takes the holiday's 10:00 to 16:00 instead of its regular 7:30 to 21:00, as today
  // counts as the next Monday. Thursday has regular hours, but the holiday's empty text closes it.
  // The distance of 2.5 miles is rounded to "3".
  expect((await fetchStoresBySearchText('Omaha'))[0]).toMatchObject({
    hoursMon: { open: '10:00 am', close: '4:00 pm', isHoliday: true },
    hoursTue: { open: '', isHoliday: false },
    hoursWed: { open: '', isHoliday: false },
    hoursThu: { open: '', close: '', isHoliday: true },
    miles: '3',
  });
});

test('a search waits until the configuration has loaded', async () => {
  // With the locator's URL and key gone, the search can succeed only if it loads the configuration
  // first and reads the state afterwards.
  const unset = { paypalEnabled: undefined, yextUrl: undefined, yextAPIKey: undefined };
  store.dispatch({ type: FETCH_GLOBAL_CONFIG, payload: unset });
  expect((await fetchStoresBySearchText('Lincoln,NE'))[0]?.storeNum).toBe('2140');
});

test('a failed search gives the reason and does not report the API key', async () => {
  const errorBody = { meta: { errors: [{ message: 'Too many requests' }] } };
  shop.backEnd.reply({ path: SEARCH, status: 429, body: errorBody });
  await expect(fetchStoresBySearchText('Omaha')).rejects.toThrow('Too many requests');
  // The key is part of the query of the failed request, so a report that included the URL would
  // reveal it.
  const reports = JSON.stringify(shop.backEnd.events());
  expect(reports).not.toContain('local-store-locator-key');

  configure(undefined);
  await expect(fetchStoresBySearchText('Omaha')).rejects.toThrow('Yext config missing');
});

test('a chosen store becomes the preferred one, also at the back end', async () => {
  expect(await store.dispatch(setStore({ storeNum: '2140' }))).toEqual({ errorMessage: '', result: true });
  expect(chosen()).toBe('2140');
  expect(parseCookieString((await readCookies()).text).preferredStoreId).toBe('2140');
  // Loading the user data again shows that the choice comes back from the back end and isn't just
  // kept in the app.
  await fetchAllUserData();
  expect(chosen()).toBe('2140');
});

// The cases are a lost answer to the change itself, a failed request for the store's details, and
// a reply without `storeDetails`.
test.each([
  { path: '/ecomm/b2c/v1/store/preferredStore', loseAnswer: true },
  { path: '/ecomm/b2c/v1/store/storeDetails', status: 500 },
  { path: '/ecomm/b2c/v1/store/storeDetails', body: {} },
])('a store change succeeds even if one of the replies is bad: %j', async (reply) => {
  shop.backEnd.reply(reply);
  expect(await store.dispatch(setStore({ storeNum: '2140' }))).toEqual({ errorMessage: '', result: true });
  expect(chosen()).toBe('2140');
});

test.each([
  ['a permanently closed store', '2124'],
  ['an unknown store', '1'],
])('the preferred store does not change when the customer chooses %s', async (_, storeNum) => {
  expect(await store.dispatch(setStore({ storeNum }))).toMatchObject({ result: false });
  // Store 2107 is the preferred one in the data that `beforeEach` restores.
  expect(chosen()).toBe('2107');
});

test('the nearby stores are those that have the part in stock', async () => {
  const skuId = shop.backEnd.state.world.products[0]!.sku;
  const found = await fetchSisterStores({ storeNumber: '2107', skuId });
  expect(found.length).toBeGreaterThan(3);
  expect(found.map(({ storeNum }) => storeNum)).not.toContain('2107');
  expect(Number(found[0]!.miles)).toBeGreaterThan(0);
  // The call gives no `range`, so the request carries the default of 152 miles.
  expect(shop.requests().at(-1)).toMatchObject({ body: { storeNumber: '2107', range: 152, skuId } });

  // A failure must reject, because an empty list would mean that no nearby store has the part.
  shop.backEnd.reply({ path: '/ecomm/b2c/v1/store/sisterStores', status: 500 });
  await expect(fetchSisterStores({ storeNumber: '2107', skuId })).rejects.toThrow('500');
});
