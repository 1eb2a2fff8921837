/*
 * Runs the real HTTP client and store against a local back end, and checks how a server session is
 * started, renewed after a 401 and given up. A test typically sets special replies on the back
 * end, sends requests through `getRequest` or `postRequest`, and then reads the request log, the
 * stored cookies and the store. The back end, store and fetcher are shared by the whole file, so
 * the reset before each test is what keeps them apart. The clock is fake while replies take real
 * time: `until` waits for replies, and `settle` also moves the clock so that timeouts can fire.
 */
import { IS_LOGGED_IN_KEY } from '@/core/constants';
import { COOKIES_KEY } from '@/core/cookies/cookies';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { withTimeout } from '@/core/withTimeout';
import { fetchAllUserData } from '@/core/session/sessionApi';
import {
  initialState,
  isUserLoggedSelector,
  resetStoreToInitialValues,
  visitorSelector,
} from '@/core/session/userSlice';
import { store } from '@/core/store/store';
import { handleServiceError } from './serviceErrors';
import { fetcher, getRequest, postRequest } from './requests';
import { settle, waitForSignOut, startTestShop, until } from './testShop';

/**
 * The log is searched with `===` on the path, so these constants carry no query string.
 */
const START = '/ecomm/b2c/v1/utility/startSession';
const LOGIN = '/ecomm/b2c/v1/currentUser/v2/loginUser';
const LOGOUT = '/ecomm/b2c/v1/currentUser/logout';
const HEADER = '/ecomm/b2c/v2/page/header';
const CONFIG = '/ecomm/b2c/v1/globalConfigs/siteGlobalConfigs';
const STATES = '/ecomm/b2c/v1/utility/states';
const ACCOUNT = '/ecomm/b2c/v1/currentUser';
const COUPON = '/ecomm/b2c/v1/coupons/claimCoupon';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
beforeEach(() => shop.reset('guest'));
afterAll(() => shop.backEnd.stop());

/** The paths of all requests, in order. */
const paths = () => shop.requests().map(({ path }) => path);
const sentTo = (path: string) => shop.sentTo(path);
const count = (path: string) => sentTo(path).length;
const storedCookies = () => ServiceModuleBridge.getFromKeyStore(COOKIES_KEY);

/** Signed in again with every new session. */
const signIn = async () => {
  await shop.reset('member with a vehicle and a store');
  await fetchAllUserData();
  expect(isUserLoggedSelector(store.getState())).toBe(true);
  // Forgets the requests of the sign-in itself, so that a test can compare `paths()` and `count()`
  // with what it sends.
  shop.backEnd.clearRequests();
};

/** Signed out when the session is lost. */
const signInByLogin = () => shop.signIn('marcus.bell@example.com');

describe('the server session', () => {
  test('is started only once for the first parallel requests', async () => {
    await Promise.all([HEADER, CONFIG, STATES].map((path) => getRequest(path)));

    expect(paths()[0]).toBe(START);
    // One start and the three requests: those that find `_newSessionRequest` set wait for it
    // instead of opening their own session.
    expect(paths()).toHaveLength(4);
    expect(shop.backEnd.state.sessions.byId.size).toBe(1);
  });

  test('is started again after 30 minutes without a request, once for all parallel requests', async () => {
    await getRequest(CONFIG);
    // Exactly 1,800,000 ms is not idle yet, because the keeper compares with `>`. This request
    // also restarts the idle time, so the next step has to add the full 1,800,001 ms again.
    jest.setSystemTime(Date.now() + 1_800_000);
    await getRequest(CONFIG);
    expect(count(START)).toBe(1);

    jest.setSystemTime(Date.now() + 1_800_001);
    // The keeper now has to read the time from storage. If it weren't stored, `Date.now()` would
    // take its place, the session would count as fresh and no START would go out.
    fetcher._lastAPICallTimestamp = undefined; // as when the app is started again
    // A request that needs no session doesn't wait for one, and doesn't keep it alive.
    shop.backEnd.reply({ path: '/categories', body: {} });
    await getRequest(`${shop.backEnd.origins.catalogue}/categories`);
    shop.backEnd.clearRequests();
    await Promise.all([HEADER, CONFIG, STATES].map((path) => getRequest(path)));
    expect(paths()[0]).toBe(START);
    expect(paths()).toHaveLength(4);
  });

  // The last column is the number of START requests: the first try and the single retry in
  // `_openSession()`. The retry follows only a rejection, so two starts in the hanging case mean
  // that the first was given up.
  test.each([
    ['fails once', { status: 500, times: 1 }, 2],
    ['fails twice', { status: 500 }, 2],
    ['hangs', { delayMs: 3000 }, 2],
  ])('does not block the waiting requests when its start %s', async (_, trouble, starts) => {
    await getRequest(CONFIG);
    jest.setSystemTime(Date.now() + 1_800_001);
    shop.backEnd.clearRequests();
    shop.backEnd.reply({ path: START, ...trouble });

    const [header, states] = await settle(Promise.all([getRequest(HEADER), getRequest(STATES)]));
    expect(header).toMatchObject({ myAccountMap: { anonymous: 'true' } });
    expect(states).toHaveProperty('US');
    expect(count(START)).toBe(starts);
    // The loading tag of the session start must go even if both tries fail, or the app would seem
    // to load for ever.
    expect(store.getState().loading).toEqual([]);
  });

  test('is not replaced by the late reply to an older request', async () => {
    const slow = { delayMs: 60, headers: { 'Set-Cookie': 'JSESSIONID=other.kvweb02; Path=/' } };
    shop.backEnd.reply({ path: '/slow', body: {}, ...slow });
    const before = getRequest(`${shop.backEnd.origins.catalogue}/slow`);
    // The slow request must be on its way before the session exists. Otherwise its cookie wouldn't
    // be that of an older request.
    await until(() => count('/slow') === 1);
    await getRequest(CONFIG);
    const session = await storedCookies();
    await before;
    expect(session).toContain('JSESSIONID=');
    expect(await storedCookies()).toBe(session);
  });

  test('that a guest gets after a pause clears the former customer’s data', async () => {
    await signInByLogin();
    // With neither the session nor the remembered sign-in, the back end can only take the next
    // session for a guest's.
    shop.backEnd.state.sessions.byId.clear();
    shop.backEnd.state.sessions.remembered.clear();
    jest.setSystemTime(Date.now() + 1_800_001);
    await getRequest(CONFIG);

    // The keeper doesn't await the header request that reveals the guest, so the store may change
    // after `getRequest` has returned.
    await until(() => visitorSelector(store.getState()) === 'guest');
    expect(store.getState().user.customerInfo).toEqual(initialState.customerInfo);
    expect(store.getState().user.homeAddressInfo).toEqual(initialState.homeAddressInfo);
  });

  test('comes with the first reply if its start has failed', async () => {
    shop.backEnd.reply({ path: START, status: 500 });
    await getRequest(CONFIG);
    expect(await storedCookies()).toContain('JSESSIONID=');
  });
});

describe('a reply that leaves the app without cookies', () => {
  // A reply that a test sets has no cookies.
  beforeEach(() => shop.backEnd.reply({ path: START, body: {}, times: 1 }));

  test('makes a GET go out once more with a new session', async () => {
    shop.backEnd.reply({ path: CONFIG, body: { sent: 'before' }, times: 1 });
    expect(await getRequest(CONFIG, { a: 1 })).not.toEqual({ sent: 'before' });
    // The first CONFIG reply is dropped because no cookies came with it. The second pair is the
    // new session and the same GET, with its query kept.
    expect(paths()).toEqual([START, CONFIG, START, CONFIG]);
    expect(sentTo(CONFIG)[1]).toMatchObject({ query: { a: '1' } });
  });

  test('never makes a change go out again', async () => {
    shop.backEnd.reply({ path: COUPON, body: { claimed: true } });
    expect(await postRequest(COUPON, { code: 'OIL' })).toEqual({ claimed: true });
    await getRequest(CONFIG);
    // COUPON appears once although its reply brought no cookies either. The new session is left to
    // the next request, since repeating a change could make it twice.
    expect(paths()).toEqual([START, COUPON, START, CONFIG]);
  });
});

describe('a session that has expired', () => {
  test('is renewed once, and all requests are sent again unchanged', async () => {
    await signIn();
    shop.backEnd.expireSession();
    // Replies for the same path are used in the order in which they were set: the 401 once, then
    // the success.
    shop.backEnd.reply({ path: COUPON, status: 401, times: 1 });
    shop.backEnd.reply({ path: COUPON, body: { claimed: true } });

    const replies = await settle(
      Promise.all([
        getRequest(HEADER, { hideXMContent: true }),
        postRequest(COUPON, 'code=OIL', false, { 'Content-Type': 'plain/text' }),
      ]),
    );
    // `anonymous: 'false'` shows that the repeated header request ran in the customer's renewed
    // session, not in a guest's.
    expect(replies).toMatchObject([{ myAccountMap: { anonymous: 'false' } }, { claimed: true }]);
    expect(count(LOGIN)).toBe(1);
    expect(sentTo(LOGIN)[0]?.body).toEqual({ login: 'auto', password: 'auto', autoLogin: 'true' });
    expect(sentTo(HEADER)).toMatchObject(Array(2).fill({ query: { hideXMContent: 'true' } }));
    // A string body with an unusual content type would reveal a repetition that serializes the
    // body again or falls back to default headers.
    expect(sentTo(COUPON)).toMatchObject(
      Array(2).fill({ body: 'code=OIL', headers: { 'content-type': 'plain/text' } }),
    );
  });

  test.each([
    ['the store says "signed in"', () => {}],
    ['only the cookies name the customer', () => store.dispatch(resetStoreToInitialValues())],
  ])('and can’t be renewed signs the customer out when %s', async (_, prepare) => {
    // `signIn()` wouldn't do here: its member is signed in again with every new session, so the
    // renewal couldn't fail.
    await signInByLogin();
    prepare();
    shop.backEnd.expireSession();
    shop.backEnd.state.sessions.remembered.clear();

    const [account, states] = await settle(Promise.allSettled([getRequest(ACCOUNT), getRequest(STATES)]));
    expect(account).toMatchObject({ reason: { response: { status: 401 } } });
    expect(states).toMatchObject({ status: 'fulfilled' }); // the same for everybody
    expect(await getRequest(HEADER)).toMatchObject({ myAccountMap: { anonymous: 'true' } });
    expect(visitorSelector(store.getState())).toBe('guest');
    expect(store.getState().user.customerInfo.firstName).toBe('');
    expect(await ServiceModuleBridge.getFromKeyStore(IS_LOGGED_IN_KEY)).toBe('false');
    // The sign-out runs on in the background, and without this wait it could reach into the next
    // test.
    await waitForSignOut();
  });

  test('is not assumed when a guest gets a 401', async () => {
    await fetchAllUserData();
    const session = await storedCookies();
    await expect(settle(getRequest(ACCOUNT))).rejects.toMatchObject({ response: { status: 401 } });
    // Unchanged cookies show that a guest's 401 is simply passed on, without a new session.
    expect(await storedCookies()).toBe(session);
  });

  test('does not sign out a customer who has signed in during the renewal', async () => {
    await signInByLogin();
    shop.backEnd.expireSession();
    // The delay keeps the renewal open long enough for the sign-in below to overtake it, and
    // `times: 1` uses up the 401 on the renewal.
    shop.backEnd.reply({ path: LOGIN, status: 401, delayMs: 60, times: 1 });
    const old = settle(getRequest(ACCOUNT)).catch((error) => error);
    await until(() => count(LOGIN) === 1);
    await signInByLogin();
    await old;
    expect(visitorSelector(store.getState())).toBe('signedIn');
    expect(await getRequest(ACCOUNT)).toHaveProperty('firstName', 'Marcus');
  });

  test('does not send a change after its caller has reported a timeout', async () => {
    await signInByLogin();
    shop.backEnd.reply({ path: COUPON, status: 401, delayMs: 40, times: 1 });
    shop.backEnd.reply({ path: LOGIN, delayMs: 60 });
    const change = postRequest(COUPON);
    const reported = withTimeout(change).catch(String);
    await until(() => count(COUPON) === 1);
    // The clock is moved by hand, since the order matters: the 401 has to start the renewal first.
    // The further 6000 ms make 16 seconds in all, after which the caller has its timeout while the
    // renewal is still under way.
    await jest.advanceTimersByTimeAsync(10_000);
    await until(() => count(LOGIN) === 1);
    await jest.advanceTimersByTimeAsync(6000);

    expect(await reported).toContain('in time');
    await expect(change).rejects.toThrow('Nobody waits');
    expect(count(COUPON)).toBe(1);
  });

  test.each([{ drop: true }, { status: 500 }])(
    'and can’t be renewed for a moment leaves the customer signed in: %j',
    async (trouble) => {
      await signIn();
      shop.backEnd.expireSession();
      shop.backEnd.reply({ path: LOGIN, ...trouble, times: 1 });

      // The caller gets the 401 of its own request, not the error of the renewal. A dropped
      // connection or a 500 doesn't prove that the customer is unknown, so the next request may
      // try again.
      await expect(settle(getRequest(ACCOUNT))).rejects.toMatchObject({ response: { status: 401 } });
      expect(isUserLoggedSelector(store.getState())).toBe(true);
      expect(await settle(getRequest(ACCOUNT))).toHaveProperty('firstName');
      expect(count(LOGOUT)).toBe(0);
    },
  );

  test('does not sign out the next customer, and nothing is sent again for them', async () => {
    await signIn();
    shop.backEnd.reply({ path: COUPON, status: 401, delayMs: 40, times: 1 });
    const late = postRequest(COUPON);
    await until(() => count(COUPON) === 1);
    // Ends the session that the pending request belongs to. Its 401 then says nothing about the
    // current one, so neither LOGIN nor a second COUPON may follow.
    await ServiceModuleBridge.clearCookies();

    await expect(late).rejects.toMatchObject({ response: { status: 401 } });
    expect(paths()).toEqual([COUPON]);
    expect(isUserLoggedSelector(store.getState())).toBe(true);
  });

  test('and was renewed leaves the customer signed in when the request fails for another reason', async () => {
    await signIn();
    shop.backEnd.reply({ path: COUPON, status: 401, times: 1 });
    shop.backEnd.reply({ path: COUPON, status: 400, body: { errorMessageDefault: 'No such code' } });

    const error: unknown = await settle(postRequest(COUPON)).catch((failure) => failure);
    // The message comes from the second reply, so the error of the repetition replaces the first
    // 401.
    expect(handleServiceError(error).errorMessage).toBe('No such code');
    expect(isUserLoggedSelector(store.getState())).toBe(true);
  });
});

test('one service that always answers 401 does not sign the customer out', async () => {
  await signIn();
  shop.backEnd.reply({ path: COUPON, status: 401 });
  await expect(settle(postRequest(COUPON))).rejects.toMatchObject({ response: { status: 401 } });
  // The request fails before the session check is over. Looking at the store without waiting for
  // the header's 200 could pass too early.
  await settle(until(() => sentTo(HEADER).some(({ status }) => status === 200)));
  expect(isUserLoggedSelector(store.getState())).toBe(true);
  expect(await settle(getRequest(ACCOUNT))).toHaveProperty('firstName');
});

/** Each of these would never end if the client waited for itself. */
describe('no deadlock', () => {
  test('when the sign-out after a failed renewal gets a 401 too', async () => {
    await signIn();
    // `/ecomm` covers all paths below it, so the renewal and the sign-out are refused as well.
    shop.backEnd.reply({ path: '/ecomm', status: 401 });

    // A deadlock shows up as an error: `settle` gives up after some 800 rounds of 5 ms, about 4
    // seconds of real time.
    await expect(settle(getRequest(HEADER))).rejects.toMatchObject({ response: { status: 401 } });
    await waitForSignOut();
  });

  test('when a request gets a 401 again after the renewal', async () => {
    await signIn();
    shop.backEnd.reply({ path: HEADER, status: 401 });

    await expect(settle(getRequest(HEADER))).rejects.toMatchObject({ response: { status: 401 } });
    // One renewal and one repetition, then the 401 is final. Unlike with COUPON above, the header
    // itself is refused here, so the customer is signed out.
    expect(paths().slice(0, 3)).toEqual([HEADER, LOGIN, HEADER]);
    expect(isUserLoggedSelector(store.getState())).toBe(false);
    await waitForSignOut();
  });

  test('when the start of a session gets a 401', async () => {
    await signIn();
    jest.setSystemTime(Date.now() + 1_800_001);
    shop.backEnd.reply({ path: START, status: 401, times: 1 });

    await settle(getRequest(HEADER));
    // LOGIN has to go out while the session start is still pending; if it waited for that start,
    // each would wait for the other. Later requests are cut off, as the keeper also has the header
    // read again for a signed-in customer.
    expect(paths().slice(0, 4)).toEqual([START, LOGIN, START, HEADER]);
  });

  test.each([200, 401])(
    'when a renewal brings no cookies and the session start answers %i',
    async (status) => {
      shop.backEnd.reply({ path: START, status, body: {} });
      shop.backEnd.reply({ path: CONFIG, status: 401, times: 1 });
      // Must come after the two specific replies, which would otherwise not be used. It also
      // answers the renewal, without cookies.
      shop.backEnd.reply({ path: '/ecomm', body: {} });

      await expect(settle(getRequest(CONFIG))).resolves.toEqual({});
    },
  );
});
