import { getCurrentScreen, setAnalyticsError, setDeepLinkInfo } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { SET_CUSTOMER_INFO } from '@/core/constants';
import { setCustomCookie } from '@/core/cookies/cookies';
import { setShouldUserBeMarkedAsHuman, setUserStatus } from '@/core/http/botProtection';
import { startTestShop, until } from '@/core/http/testShop';
import { initialState } from '@/core/session/userSlice';
import { store } from '@/core/store/store';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { SCREENS } from './screens';
import { trackScreen } from './trackScreen';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());
beforeEach(() => shop.reset('guest'));

type Payload = Record<string, unknown>;
const views = () =>
  shop.backEnd
    .events()
    .filter(({ operation }) => operation === 'trackView')
    .map(({ args }) => args[1] as Payload);
const track = async (...args: Parameters<typeof trackScreen>) => {
  const before = views().length;
  await trackScreen(...args);
  await until(() => views().length > before);
  return views().at(-1)!;
};

test('a view describes the customer and the page, and both trackers get the same data', async () => {
  expect(await track(SCREENS.SHOP_TOP)).toEqual({
    serverinfo: '',
    sessionID: '',
    loginStatus: false,
    lucidAPI: 'true',
    rewardsId: '',
    rewardsstatus: 'Non Rewards Customer',
    currentNumberOfCredits: '0',
    atgprofileid: '',
    vehicleCount: '0',
    userVehicleCount: '0',
    preferredstoreID: '',
    preferredZipCode: '',
    timeoftheday: expect.stringMatching(/^09:00:00\sAM$/),
    dayoftheweek: 'Monday',
    weekendorweekday: 'Weekday',
    pageName: 'app:Shop',
    siteSection: 'category',
    pageType: 'category',
    previousPageName: '',
    previousSiteSection: '',
    previousPageType: '',
    errorMsg: '',
    userType: '3',
    app_environment: 'DEV',
    categoryLevel1: 'Shop',
    categoryLevel2: '',
    categoryLevel3: '',
    categoryLevel4: '',
    categoryLevelName: 'Level 1',
    humanCookie: 'Human',
  });

  const vehicle = { vehicleId: 'v1', year: '2019', make: 'Ford', model: 'F-150' } as GarageVehicle;
  store.dispatch(setVehicleState({ defaultVehicle: vehicle, vehicles: [vehicle, vehicle] }));
  store.dispatch({ type: SET_CUSTOMER_INFO, payload: { ...initialState.customerInfo, userType: '4' } });
  jest.setSystemTime(Date.parse('2026-06-20T15:04:05-07:00'));
  const view = await track(SCREENS.Account, { rewardBalance: 5, list: ['a'] });
  expect(view).toMatchObject({
    loginStatus: true,
    vehicleMake: 'Ford',
    vehicleCount: '3',
    timeoftheday: expect.stringMatching(/^03:04:05\sPM$/),
    weekendorweekday: 'Weekend',
    previousPageName: 'app:Shop',
    categoryLevelName: '',
    rewardBalance: 5,
  });
  const toAppCenter = shop.backEnd.events().filter(({ vendor }) => vendor === 'AppCenter');
  expect(toAppCenter.at(-1)?.args).toEqual(['AccountScreen', view]);
});

test('the current screen and the error are read at once, the link data later', async () => {
  setAnalyticsError('Out of stock');
  const tracked = track(SCREENS.HomeScreen, {}, () => expect(getCurrentScreen()).toBe(SCREENS.HomeScreen));
  trackEvent('Close(X) Interaction');
  setAnalyticsError('Too late');
  setDeepLinkInfo({ cmpid: 'spring', deepLinking: true });

  expect(await tracked).toMatchObject({ errorMsg: 'Out of stock', cmpid: 'spring', deepLinking: true });
  const event = shop.backEnd.events().find(({ args }) => args[0] === 'Close(X) Interaction');
  expect(event?.args[1]).toMatchObject({ pageName: 'app:home' });
  const next = await track(SCREENS.HomeScreen);
  expect(next).toMatchObject({ errorMsg: '' });
  expect(next).not.toHaveProperty('deepLinking');
});

test('extra fields override the common ones, and those of a link override both', async () => {
  setAnalyticsError('Out of stock');
  setDeepLinkInfo({ cmpid: 'spring' });
  const view = await track(SCREENS.HomeScreen, { errorMsg: '', pageName: 'mine', cmpid: 'none' });
  expect(view).toMatchObject({ errorMsg: '', pageName: 'mine', cmpid: 'spring' });
  expect(await track(SCREENS.HomeScreen)).toMatchObject({ errorMsg: '' });
});

test('the first view after the customer has passed the bot check still has the old status', async () => {
  setUserStatus('bot');
  setShouldUserBeMarkedAsHuman();
  expect([await track(SCREENS.HomeScreen), await track(SCREENS.HomeScreen)]).toEqual([
    expect.objectContaining({ humanCookie: 'Bot' }),
    expect.objectContaining({ humanCookie: 'Human' }),
  ]);
});

test('reports distinguish sessions and servers without revealing them', async () => {
  const sessions = ['a1b2.web7', 'a1b2.web7', 'c3d4.web7', 'c3d4.web8'];
  const payloads: Payload[] = [];
  for (const session of sessions) {
    await setCustomCookie({ userType: '3', JSESSIONID: session });
    payloads.push(await track(SCREENS.HomeScreen));
  }
  const [first, second, third] = payloads.map(({ sessionID }) => sessionID);
  expect(first).toMatch(/^[0-9a-f]{64}$/);
  expect(second).toBe(first);
  expect(third).not.toBe(first);
  const servers = payloads.map(({ serverinfo }) => serverinfo);
  expect(servers[0]).toMatch(/^[0-9a-f]{64}$/);
  expect(servers[2]).toBe(servers[0]);
  expect(servers[3]).not.toBe(servers[0]);
  expect(JSON.stringify(shop.backEnd.events())).not.toMatch(/a1b2|c3d4|web7/);
});
