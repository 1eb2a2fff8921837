import { IS_LOGGED_IN_KEY, STORAGE_KEYS } from '@/core/constants';
import { parseCookieString, readCookies, setCustomCookie } from '@/core/cookies/cookies';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { getRequest } from '@/core/http/requests';
import { settle, startTestShop, until } from '@/core/http/testShop';
import { getArray, setArray } from '@/core/storage/storage';
import { store } from '@/core/store/store';
import { changeStore } from '@/features/stores/state/storeRequests';
import { clearStores, getPreferredStore } from '@/features/stores/state/storesSlice';
import { logout } from './signOut';
import { restoreLogin } from './loginState';
import { fetchMissingUserData, fetchAllUserData } from './sessionApi';
import { fetchUserRewards, deductRewards } from './rewardsAccount';
import {
  customerInfoSelector,
  initialState,
  isUserLoggedSelector,
  resetStoreToInitialValues,
  visitorSelector,
} from './userSlice';

const HEADER = '/ecomm/b2c/v2/page/header';
const ACCOUNT = '/ecomm/b2c/v1/currentUser';
const REWARDS = '/ecomm/b2c/v1/currentUser/rewards';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());

const paths = () => shop.requests().map(({ path }) => path);
const state = () => store.getState();

test('the start of the app loads all data of a rewards member', async () => {
  await shop.reset('member with a vehicle and a store');
  const identity = await fetchAllUserData();

  expect(identity).toEqual({
    profileId: '700118930',
    rewardsId: expect.stringMatching(/^\d+$/),
    userType: 7,
  });
  expect(paths().slice(1)).toEqual([HEADER, ACCOUNT, REWARDS]);
  expect(isUserLoggedSelector(state())).toBe(true);
  expect(await ServiceModuleBridge.getFromKeyStore(IS_LOGGED_IN_KEY)).toBe('true');
  expect(getPreferredStore(state())?.storeNum).toBe('2107');
  expect(customerInfoSelector(state())).toMatchObject({ firstName: 'Marcus', userType: '7' });
  expect(state().user.loyaltyAccount).toMatchObject({ rewardsId: identity.rewardsId });
  expect(parseCookieString((await readCookies()).text)).toMatchObject({
    profileId: '700118930',
    preferredStoreId: '2107',
    preferredVehicleMake: 'Honda',
    userVehicleCount: '1',
  });
});

test('a slow rewards balance does not delay the start', async () => {
  await shop.reset('member with a vehicle and a store');
  shop.backEnd.reply({ path: `${REWARDS}$`, delayMs: 1000 }); // minutes on the clock of this test
  const startedAt = Date.now();
  expect(await settle(fetchAllUserData())).toMatchObject({ profileId: '700118930' });
  expect(Date.now() - startedAt).toBeLessThan(10_000);
});

test('rewards that were spent on an order don’t come back with a late answer', async () => {
  await shop.reset('member with a vehicle and a store');
  await fetchAllUserData();
  const balance = () => state().user.loyaltyAccount?.rewardBalance;
  expect(balance()).toBe(11.5);
  const older = fetchUserRewards();
  deductRewards(10.2);
  await older;
  expect(balance()).toBe(1.3);
  await fetchUserRewards();
  expect(balance()).toBe(11.5); // nothing was ordered here
});

test('without a rewards account none is read, and the former customer’s store is cleared', async () => {
  await shop.reset('member');
  expect(await fetchAllUserData()).toMatchObject({ profileId: '700104482', userType: 4 });
  expect(paths().slice(1)).toEqual([HEADER, ACCOUNT]);
  expect(getPreferredStore(state())).toBeNull();
});

test.each([HEADER, `${ACCOUNT}$`])('%s is read again after one failure', async (path) => {
  await shop.reset('member');
  shop.backEnd.reply({ path, status: 500, times: 1 });
  await settle(fetchAllUserData());
  expect(visitorSelector(state())).toBe('signedIn');
  expect(customerInfoSelector(state()).firstName).toBe('Dana');
});

test('an expired session is renewed, even if the first renewal is lost', async () => {
  await shop.signIn('marcus.bell@example.com');
  shop.backEnd.expireSession();
  shop.backEnd.reply({ path: '/ecomm/b2c/v1/currentUser/v2/loginUser', drop: true, times: 1 });
  expect(await settle(fetchAllUserData())).toMatchObject({ rewardsId: expect.stringMatching(/\d/) });
});

test('a session that has expired while the app was closed clears the customer’s data', async () => {
  await shop.signIn('marcus.bell@example.com');
  await fetchAllUserData();
  await setArray(STORAGE_KEYS.RECENTLY_SEARCHED, ['brake pads']);
  store.dispatch(resetStoreToInitialValues()); // as when the app is started again
  await restoreLogin();
  const backEnd = shop.backEnd.state;
  backEnd.visitor = {};
  backEnd.sessions.byId.clear();
  backEnd.sessions.remembered.clear();

  await settle(fetchAllUserData());
  expect(visitorSelector(state())).toBe('guest');
  expect(await getArray(STORAGE_KEYS.RECENTLY_SEARCHED, [])).toEqual([]);
});

test('without an answer the customer stays signed in, and the missing data is read later', async () => {
  await shop.reset('member');
  await fetchAllUserData();
  store.dispatch(resetStoreToInitialValues()); // as when the app is started again
  expect(visitorSelector(state())).toBe('unknown');
  await restoreLogin();
  shop.backEnd.reply({ path: HEADER, status: 500 });
  shop.backEnd.reply({ path: `${ACCOUNT}$`, status: 500 });

  expect(await settle(fetchAllUserData())).toMatchObject({ profileId: '' });
  expect(visitorSelector(state())).toBe('signedIn');

  shop.backEnd.clearReplies();
  await fetchMissingUserData();
  expect(customerInfoSelector(state()).firstName).toBe('Dana');
  shop.backEnd.clearRequests();
  await fetchMissingUserData();
  expect(paths()).toEqual([]);
});

test.each(['', {}])('the reply %j does not replace the account of the customer', async (body) => {
  await shop.reset('member');
  await fetchAllUserData();
  shop.backEnd.reply({ path: `${ACCOUNT}$`, body });
  await fetchAllUserData();
  expect(customerInfoSelector(state()).firstName).toBe('Dana');
  shop.backEnd.clearReplies();
  shop.backEnd.clearRequests();
  await fetchMissingUserData();
  expect(paths()).toContain(ACCOUNT);
});

test('without an answer and without a stored login the customer is a guest', async () => {
  await shop.reset('guest');
  shop.backEnd.reply({ path: HEADER, status: 500 });
  expect(await settle(fetchAllUserData())).toEqual({ profileId: '', rewardsId: '', userType: 3 });
  expect(visitorSelector(state())).toBe('guest');
});

test('the next customer finds no data of the former one', async () => {
  await shop.reset('guest');
  await shop.signIn('marcus.bell@example.com');
  expect(state().user.homeAddressInfo.city).toBe('Omaha');
  await shop.signIn('dana.whitfield@example.com');
  expect(state().user).toMatchObject({
    customerInfo: { firstName: 'Dana' },
    homeAddressInfo: initialState.homeAddressInfo,
    loyaltyAccount: null,
  });
});

test('a late answer from before a sign-in does not sign the customer out', async () => {
  await shop.reset('guest');
  const body = await getRequest<never>(HEADER);
  await shop.reset('member');
  shop.backEnd.reply({ path: HEADER, body, delayMs: 60, times: 1 });

  const slow = fetchAllUserData();
  await until(() => paths().includes(HEADER));
  await fetchAllUserData();
  expect(await slow).toMatchObject({ userType: 3 });
  expect(isUserLoggedSelector(state())).toBe(true);
});

test('a late page header does not undo a change of the store', async () => {
  await shop.reset('member with a vehicle and a store');
  shop.backEnd.reply({ path: HEADER, delayMs: 60, times: 1 });
  const late = fetchAllUserData();
  await until(() => paths().includes(HEADER));
  shop.backEnd.reply({ path: HEADER, status: 400 });

  await changeStore(async () => {
    await setCustomCookie({ preferredStoreId: '2132' });
    store.dispatch(clearStores());
  });
  await late;
  expect(parseCookieString((await readCookies()).text)).toMatchObject({
    profileId: '700118930',
    preferredStoreId: '2132',
  });
  expect(getPreferredStore(state())).toBeNull();
});

describe('alerts of the rewards programme', () => {
  const reads = () => paths().filter((path) => path === ACCOUNT).length;
  const signInWith = async (loyaltyAccountAlerts?: []) => {
    await shop.reset('member');
    shop.backEnd.reply({
      path: ACCOUNT,
      body: { id: '1', customerID: 'C1', loyaltyAccountAlerts } as never,
      times: 1,
    });
    await fetchAllUserData();
  };

  test.each([
    ['again when the first reply has no list of alerts', undefined, 2],
    ['only once when the list is empty', [] as [], 1],
  ])('the account is read %s', async (_, alerts, expected) => {
    await signInWith(alerts);
    await jest.advanceTimersByTimeAsync(2000);
    if (expected === 2) await until(() => customerInfoSelector(state()).firstName === 'Dana');
    await jest.advanceTimersByTimeAsync(2000);
    expect(reads()).toBe(expected);
  });
});

test.each([HEADER, ACCOUNT])('a late answer of %s does not undo a sign-out', async (path) => {
  await shop.reset('member');
  await fetchAllUserData();
  const body = await getRequest<never>(path);
  shop.backEnd.reply({ path: `${path}$`, body, delayMs: 40, times: 1 });
  shop.backEnd.clearRequests();

  const reading = fetchAllUserData();
  await until(() => paths().includes(path));
  await store.dispatch(logout(false));
  await reading;
  expect(isUserLoggedSelector(state())).toBe(false);
  expect(customerInfoSelector(state()).firstName).toBe('');
  expect((await readCookies()).text).not.toContain('profileId');
});
