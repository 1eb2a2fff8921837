import {
  AKAMAI_BOT_DENY_REQUEST,
  GENERIC_ERROR_MESSAGE,
  IS_LOGGED_IN_KEY,
  LOADING_TAGS,
} from '@/core/constants';
import { COOKIES_KEY, setCustomCookie } from '@/core/cookies/cookies';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { inTime } from '@/core/inTime';
import { fetchAllUserData } from '@/core/session/sessionApi';
import {
  initialState,
  isUserLoggedSelector,
  resetStoreToInitialValues,
  visitorSelector,
} from '@/core/session/userSlice';
import { getLoadingSelector } from '@/core/store/loading';
import { store } from '@/core/store/store';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { getUserStatus } from './botProtection';
import { getErrorText, handleServiceError } from './serviceErrors';
import {
  deleteRequest,
  fetcher,
  getExternalUrl,
  getRequest,
  patchRequest,
  postExternalUrl,
  postRequest,
} from './requests';
import { pass, startShop, until } from './testShop';

const START = '/ecomm/b2c/v1/utility/startSession';
const LOGIN = '/ecomm/b2c/v1/currentUser/v2/loginUser';
const LOGOUT = '/ecomm/b2c/v1/currentUser/logout';
const HEADER = '/ecomm/b2c/v2/page/header';
const CONFIG = '/ecomm/b2c/v1/globalConfigs/siteGlobalConfigs';
const STATES = '/ecomm/b2c/v1/utility/states';
const ACCOUNT = '/ecomm/b2c/v1/currentUser';
const COUPON = '/ecomm/b2c/v1/coupons/claimCoupon';

let shop: Awaited<ReturnType<typeof startShop>>;
beforeAll(async () => {
  shop = await startShop();
});
beforeEach(() => shop.reset('guest'));
afterAll(() => shop.backEnd.stop());

/** The paths that were asked for, in order. */
const paths = () => shop.requests().map(({ path }) => path);
const count = (path: string) => paths().filter((one) => one === path).length;
const sentTo = (path: string) => shop.requests().filter((request) => request.path === path);
const storedCookies = () => ServiceModuleBridge.getFromKeyStore(COOKIES_KEY);
/** The calls to vendors' SDKs. */
const vendorCalls = (operation: string) =>
  shop.backEnd.events().filter((event) => event.operation === operation);

const signIn = async () => {
  await shop.reset('member with a vehicle and a store');
  await fetchAllUserData();
  expect(isUserLoggedSelector(store.getState())).toBe(true);
  shop.backEnd.clearRequests();
};

const signInByHand = () => shop.signIn('marcus.bell@example.com');

/** A renewal that fails has the customer signed out, but doesn't wait for it. */
const signOutEnds = () => pass(until(() => !getLoadingSelector(store.getState(), LOADING_TAGS.SIGN_OUT)));

describe('the server session', () => {
  test('is one for all first calls of a new phone', async () => {
    await Promise.all([HEADER, CONFIG, STATES].map((path) => getRequest(path)));

    expect(paths()[0]).toBe(START);
    expect(paths()).toHaveLength(4);
    expect(shop.backEnd.state.sessions.byId.size).toBe(1);
  });

  test('starts anew after more than 30 minutes without a call, once for all that wait', async () => {
    await getRequest(CONFIG);
    jest.setSystemTime(Date.now() + 1_800_000);
    await getRequest(CONFIG);
    expect(count(START)).toBe(1);
    shop.backEnd.clearRequests();

    jest.setSystemTime(Date.now() + 1_800_001);
    fetcher._lastAPICallTimestamp = undefined; // as when the app is started again
    await Promise.all([HEADER, CONFIG, STATES].map((path) => getRequest(path)));
    expect(paths()[0]).toBe(START);
    expect(paths()).toHaveLength(4);
  });

  test.each([
    ['fails once', { status: 500, times: 1 }, 2],
    ['fails twice', { status: 500 }, 2],
    ['hangs', { delayMs: 3000 }, 2],
  ])('costs nobody an answer when its start %s', async (_, trouble, starts) => {
    await getRequest(CONFIG);
    jest.setSystemTime(Date.now() + 1_800_001);
    shop.backEnd.clearRequests();
    shop.backEnd.reply({ path: START, ...trouble });

    const [header, states] = await pass(Promise.all([getRequest(HEADER), getRequest(STATES)]));
    expect(header).toMatchObject({ myAccountMap: { anonymous: 'true' } });
    expect(states).toHaveProperty('US');
    expect(count(START)).toBe(starts);
    expect(store.getState().loading).toEqual([]);
  });

  test('stays when a reply from before it brings another', async () => {
    const slow = { delayMs: 60, headers: { 'Set-Cookie': 'JSESSIONID=other.kvweb02; Path=/' } };
    shop.backEnd.reply({ path: '/slow', body: {}, ...slow });
    const before = getRequest(`${shop.backEnd.origins.catalogue}/slow`);
    await until(() => count('/slow') === 1);
    await getRequest(CONFIG);
    const session = await storedCookies();
    await before;
    expect(session).toContain('JSESSIONID=');
    expect(await storedCookies()).toBe(session);
  });

  test('that nobody owns any more, after a pause, leaves nothing of the customer', async () => {
    await signInByHand();
    shop.backEnd.state.sessions.byId.clear();
    shop.backEnd.state.sessions.remembered.clear();
    jest.setSystemTime(Date.now() + 1_800_001);
    await getRequest(CONFIG);

    await until(() => visitorSelector(store.getState()) === 'guest');
    expect(store.getState().user.customerInfo).toEqual(initialState.customerInfo);
    expect(store.getState().user.homeAddressInfo).toEqual(initialState.homeAddressInfo);
  });

  test('is not needed for a first call: its reply brings one', async () => {
    shop.backEnd.reply({ path: START, status: 500 });
    await getRequest(CONFIG);
    expect(await storedCookies()).toContain('JSESSIONID=');
  });
});

describe('a reply that leaves the app without cookies', () => {
  // A reply that a test has put in brings none by itself.
  beforeEach(() => shop.backEnd.reply({ path: START, body: {}, times: 1 }));

  test('has a read sent again with the new session, once', async () => {
    shop.backEnd.reply({ path: CONFIG, body: { sent: 'before' }, times: 1 });
    expect(await getRequest(CONFIG, { a: 1 })).not.toEqual({ sent: 'before' });
    expect(paths()).toEqual([START, CONFIG, START, CONFIG]);
    expect(sentTo(CONFIG)[1]).toMatchObject({ query: { a: '1' } });
  });

  test('never has a change sent again', async () => {
    shop.backEnd.reply({ path: COUPON, body: { claimed: true } });
    expect(await postRequest(COUPON, { code: 'OIL' })).toEqual({ claimed: true });
    await getRequest(CONFIG);
    expect(paths()).toEqual([START, COUPON, START, CONFIG]);
  });
});

describe('a session that has expired', () => {
  test('is renewed once, and every call goes out again as it was', async () => {
    await signIn();
    shop.backEnd.expireSession();
    shop.backEnd.reply({ path: COUPON, status: 401, times: 1 });
    shop.backEnd.reply({ path: COUPON, body: { claimed: true } });

    const replies = await pass(
      Promise.all([
        getRequest(HEADER, { hideXMContent: true }),
        postRequest(COUPON, 'code=OIL', false, { 'Content-Type': 'plain/text' }),
      ]),
    );
    expect(replies).toMatchObject([{ myAccountMap: { anonymous: 'false' } }, { claimed: true }]);
    expect(count(LOGIN)).toBe(1);
    expect(sentTo(LOGIN)[0]?.body).toEqual({ login: 'auto', password: 'auto', autoLogin: 'true' });
    expect(sentTo(HEADER)).toMatchObject(Array(2).fill({ query: { hideXMContent: 'true' } }));
    expect(sentTo(COUPON)).toMatchObject(
      Array(2).fill({ body: 'code=OIL', headers: { 'content-type': 'plain/text' } }),
    );
  });

  test.each([
    ['the app still takes them for signed in', () => {}],
    ['only the cookies know of them', () => store.dispatch(resetStoreToInitialValues())],
  ])('and cannot be renewed is dropped with the customer, also when %s', async (_, prepare) => {
    await signInByHand();
    prepare();
    shop.backEnd.expireSession();
    shop.backEnd.state.sessions.remembered.clear();

    const [account, states] = await pass(Promise.allSettled([getRequest(ACCOUNT), getRequest(STATES)]));
    expect(account).toMatchObject({ reason: { response: { status: 401 } } });
    expect(states).toMatchObject({ status: 'fulfilled' }); // the same for everybody
    expect(await getRequest(HEADER)).toMatchObject({ myAccountMap: { anonymous: 'true' } });
    expect(visitorSelector(store.getState())).toBe('guest');
    expect(store.getState().user.customerInfo.firstName).toBe('');
    expect(await ServiceModuleBridge.getFromKeyStore(IS_LOGGED_IN_KEY)).toBe('false');
    await signOutEnds();
  });

  test('leaves a guest alone who was asked to have an account', async () => {
    await fetchAllUserData();
    const session = await storedCookies();
    await expect(pass(getRequest(ACCOUNT))).rejects.toMatchObject({ response: { status: 401 } });
    expect(await storedCookies()).toBe(session);
  });

  test('does not sign out who has signed in while its renewal was under way', async () => {
    await signInByHand();
    shop.backEnd.expireSession();
    shop.backEnd.reply({ path: LOGIN, status: 401, delayMs: 60, times: 1 });
    const old = pass(getRequest(ACCOUNT)).catch((error) => error);
    await until(() => count(LOGIN) === 1);
    await signInByHand();
    await old;
    expect(visitorSelector(store.getState())).toBe('signedIn');
    expect(await getRequest(ACCOUNT)).toHaveProperty('firstName', 'Marcus');
  });

  test('does not have a change made that somebody was told has failed', async () => {
    await signInByHand();
    shop.backEnd.reply({ path: COUPON, status: 401, delayMs: 40, times: 1 });
    shop.backEnd.reply({ path: LOGIN, delayMs: 60 });
    const change = postRequest(COUPON);
    const told = inTime(change).catch(String);
    await until(() => count(COUPON) === 1);
    await jest.advanceTimersByTimeAsync(10_000);
    await until(() => count(LOGIN) === 1);
    await jest.advanceTimersByTimeAsync(6000);

    expect(await told).toContain('in time');
    await expect(change).rejects.toThrow('Nobody waits');
    expect(count(COUPON)).toBe(1);
  });

  test.each([{ drop: true }, { status: 500 }])(
    'and cannot be renewed just now leaves the customer signed in: %j',
    async (trouble) => {
      await signIn();
      shop.backEnd.expireSession();
      shop.backEnd.reply({ path: LOGIN, ...trouble, times: 1 });

      await expect(pass(getRequest(ACCOUNT))).rejects.toMatchObject({ response: { status: 401 } });
      expect(isUserLoggedSelector(store.getState())).toBe(true);
      expect(await pass(getRequest(ACCOUNT))).toHaveProperty('firstName');
      expect(count(LOGOUT)).toBe(0);
    },
  );

  test('says nothing of who came after the customer, and has nothing done in their name', async () => {
    await signIn();
    shop.backEnd.reply({ path: COUPON, status: 401, delayMs: 40, times: 1 });
    const late = postRequest(COUPON);
    await until(() => count(COUPON) === 1);
    await ServiceModuleBridge.clearCookies();

    await expect(late).rejects.toMatchObject({ response: { status: 401 } });
    expect(paths()).toEqual([COUPON]);
    expect(isUserLoggedSelector(store.getState())).toBe(true);
  });

  test('and was renewed leaves the customer signed in, whatever else the call fails of', async () => {
    await signIn();
    shop.backEnd.reply({ path: COUPON, status: 401, times: 1 });
    shop.backEnd.reply({ path: COUPON, status: 400, body: { errorMessageDefault: 'No such code' } });

    const error: unknown = await pass(postRequest(COUPON)).catch((failure) => failure);
    expect(handleServiceError(error).errorMessage).toBe('No such code');
    expect(isUserLoggedSelector(store.getState())).toBe(true);
  });
});

/** Each of these hangs for ever when the client waits for its own doing. */
describe('nothing waits for itself', () => {
  test('a sign-out after a failed renewal, when it is refused as well', async () => {
    await signIn();
    shop.backEnd.reply({ path: '/ecomm', status: 401 });

    await expect(pass(getRequest(HEADER))).rejects.toMatchObject({ response: { status: 401 } });
    await signOutEnds();
  });

  test('a call that is refused again after the renewal', async () => {
    await signIn();
    shop.backEnd.reply({ path: HEADER, status: 401 });

    await expect(pass(getRequest(HEADER))).rejects.toMatchObject({ response: { status: 401 } });
    expect(paths().slice(0, 3)).toEqual([HEADER, LOGIN, HEADER]);
    expect(isUserLoggedSelector(store.getState())).toBe(false);
    await signOutEnds();
  });

  test('a start of a session that needs the old one renewed', async () => {
    await signIn();
    jest.setSystemTime(Date.now() + 1_800_001);
    shop.backEnd.reply({ path: START, status: 401, times: 1 });

    await pass(getRequest(HEADER));
    expect(paths().slice(0, 4)).toEqual([START, LOGIN, START, HEADER]);
  });

  test.each([200, 401])('a renewal that gets no cookies, while a start answers %i', async (status) => {
    shop.backEnd.reply({ path: START, status, body: {} });
    shop.backEnd.reply({ path: CONFIG, status: 401, times: 1 });
    shop.backEnd.reply({ path: '/ecomm', body: {} });

    await expect(pass(getRequest(CONFIG))).resolves.toEqual({});
  });
});

describe('refusals', () => {
  beforeEach(() => getRequest(CONFIG));
  const solve = (answer: string) =>
    shop.backEnd.reply({ path: '/ask/PerimeterX/handleResponse', body: { answer } });

  test('a solved bot challenge has the call sent again', async () => {
    solve('solved');
    shop.backEnd.reply({ path: STATES, status: 403, times: 1 });
    await expect(getRequest(STATES)).resolves.toHaveProperty('US');
  });

  test('and what the repeated call says is the answer', async () => {
    solve('solved');
    shop.backEnd.reply({ path: COUPON, status: 403, times: 1 });
    shop.backEnd.reply({ path: COUPON, status: 400, body: { errorMessageDefault: 'No such code' } });
    const error: unknown = await postRequest(COUPON).catch((failure) => failure);
    expect(getErrorText(error)).toBe('No such code');
  });

  test('an unsolved one is tracked, without the query', async () => {
    solve('failed');
    shop.backEnd.reply({ path: STATES, status: 403, headers: { 'Set-Cookie': '_pxdc=Bot; Path=/' } });
    await expect(getRequest(`${STATES}?phone=4025550163`)).rejects.toMatchObject({ status: 403 });
    expect(getUserStatus()).toBe('Bot');

    await until(() => vendorCalls('trackEvent').length > 0);
    const { baseURL } = { baseURL: ServiceModuleBridge.kvUrl };
    expect(vendorCalls('trackEvent')[0]?.args).toMatchObject([
      AKAMAI_BOT_DENY_REQUEST,
      { requestUrl: STATES, baseUrl: baseURL, method: 'get', humanCookie: 'Bot' },
    ]);
  });

  test('the next event still tells the old verdict when the customer has turned out to be human', async () => {
    shop.backEnd.reply({ path: STATES, status: 403, headers: { 'Set-Cookie': '_pxdc=Bot' }, times: 1 });
    await expect(getRequest(STATES)).rejects.toMatchObject({ status: 403 });
    shop.backEnd.reply({ path: STATES, headers: { 'Set-Cookie': '_pxdc=Human' } });
    await getRequest(STATES);
    trackEvent('Logout', { My_Account_Clicks: 'Logout' });
    trackEvent('Logout', { My_Account_Clicks: 'Logout' });

    await until(() => vendorCalls('trackEvent').length > 5);
    const told = vendorCalls('trackEvent').filter(({ vendor }) => vendor === 'Tealium');
    expect(told.map(({ args }) => (args[1] as { humanCookie: string }).humanCookie)).toEqual([
      'Bot',
      'Bot',
      'Human',
    ]);
  });

  test.each([
    [
      'a web page',
      { 'Content-Type': 'text/html; charset=utf-8' },
      '<h1>Bad gateway</h1>',
      GENERIC_ERROR_MESSAGE,
    ],
    ['the back end’s own error', {}, { errorMessageDefault: 'Not now' }, 'Not now'],
  ])('a 502 with %s has a message for the customer', async (_, headers, body, message) => {
    shop.backEnd.reply({ path: STATES, status: 502, headers, body });
    const error: unknown = await getRequest(STATES).catch((failure) => failure);
    expect(handleServiceError(error).errorMessage).toBe(message);
  });

  test('a 503 means maintenance only when the site is down as well', async () => {
    shop.backEnd.reply({ path: STATES, status: 503 });
    await expect(getRequest(STATES)).rejects.toMatchObject({ status: 503 });
    expect(store.getState().app.isMaintenanceBreak).toBe(false);

    shop.backEnd.reply({ path: '/robots.txt', status: 503 });
    for (const _ of [1, 2]) await expect(getRequest(STATES)).rejects.toThrow('Maintenance Break');
    expect(store.getState().app.isMaintenanceBreak).toBe(true);
    expect(count('/robots.txt')).toBe(2);
    expect(sentTo('/robots.txt')[0]?.query).toEqual({ cache: String(Date.now()) });
  });
});

test('a list in a query repeats its name, as in the endpoint tables', async () => {
  await getRequest(CONFIG, { ids: ['1', '2'] });
  expect(sentTo(CONFIG)[0]?.query).toEqual({ ids: ['1', '2'] });
});

describe('headers', () => {
  test('follow the kind of the request', async () => {
    shop.backEnd.reply({ path: '/ecomm', body: {} });
    await setCustomCookie({ JSESSIONID: 'a.b' });
    await getRequest(CONFIG);
    await postRequest(ACCOUNT, { a: 1 });
    await patchRequest(ACCOUNT, { a: 1 });
    await deleteRequest(ACCOUNT);
    await postRequest('/ecomm/b2c/v1/currentUser/accountExistenceInformation', { a: 1 });
    await postRequest('/ecomm/b2c/v1/ymme/updatePreferredVehicle', { vehicleId: '1' }, true);

    const names = ['content-type', 'accept', 'x-acf-sensor-data', 'x-requested-by', 'cookie'];
    const json = 'application/json;charset=UTF-8';
    const accept = 'application/json, text/plain';
    const common = ['kestrova-app', 'JSESSIONID=a.b'];
    expect(shop.requests().map(({ headers }) => names.map((name) => headers[name]))).toEqual([
      [json, accept, undefined, ...common],
      [json, `${accept}, */*`, 'no-sensor', ...common],
      [json, accept, undefined, ...common],
      [undefined, accept, undefined, ...common],
      ['application/json', accept, 'no-sensor', ...common],
      ['application/x-www-form-urlencoded', accept, undefined, ...common],
    ]);
    expect(shop.requests().at(-1)?.body).toBe('vehicleId=1');
  });

  test('of bot protection are sent as soon as there are new ones', async () => {
    await getRequest(CONFIG);
    jest.spyOn(console, 'log').mockImplementation();
    dispatchEvent(new CustomEvent('vendor:PxNewHeaders', { detail: '{"X-PX-AUTHORIZATION":"2"}' }));
    await getRequest(CONFIG);
    await getRequest(CONFIG);
    expect(sentTo(CONFIG).map(({ headers }) => headers['x-px-authorization'])).toEqual([undefined, '2', '2']);
  });
});

test('no secret reaches an error report or an event', async () => {
  await signIn();
  shop.backEnd.reply({ path: `${ACCOUNT}$`, status: 400, body: { errorCode: '7' } });
  shop.backEnd.reply({ path: '/ecomm', status: 401 });
  const error: unknown = await postRequest(`${ACCOUNT}?email=me`, { password: 'open sesame' }).catch(
    (failure) => failure,
  );
  const [, session = '?'] = /JSESSIONID=(\w+)/.exec(await storedCookies()) ?? [];
  await pass(Promise.allSettled([getRequest(HEADER)]));

  expect(JSON.parse(JSON.stringify(error))).toEqual({
    message: 'Request failed with status code 400',
    status: 400,
    code: 'ERR_BAD_REQUEST',
    path: ACCOUNT,
    data: { errorCode: '7' },
  });
  await signOutEnds();
  await until(() => vendorCalls('trackError').length > 1);
  expect(JSON.stringify(shop.backEnd.events())).not.toMatch(new RegExp(`${session}|sesame|rememberedLogin`));
});

describe('cookies', () => {
  test('go to the retailer alone, and come from there alone', async () => {
    const { catalogue, cardProcessor, storeLocator } = shop.backEnd.origins;
    for (const name of ['catalogue', 'card', 'locator'])
      shop.backEnd.reply({ path: `/${name}`, body: {}, headers: { 'Set-Cookie': `${name}=1; Path=/` } });
    await getRequest(CONFIG);
    await getRequest(`${catalogue}/catalogue`);
    await postRequest(`${cardProcessor}/card`, 'accountNumber=4', false, { 'Content-Type': 'plain/text' });
    await getExternalUrl(`${storeLocator}/locator`, { location: 'Omaha' });
    await postExternalUrl(`${storeLocator}/locator`, { MD: 'a b' }, true);

    expect(await storedCookies()).toMatch(/^JSESSIONID=[^;]+; catalogue=1$/);
    expect(sentTo('/catalogue')[0]?.headers.cookie).toMatch(/^JSESSIONID=/);
    const outside = [...sentTo('/card'), ...sentTo('/locator')];
    expect(outside).toMatchObject([
      { body: 'accountNumber=4', headers: { 'content-type': 'plain/text' } },
      { query: { location: 'Omaha' } },
      { body: 'MD=a+b', headers: { 'content-type': 'application/x-www-form-urlencoded' } },
    ]);
    for (const { headers } of outside) {
      expect(headers).not.toHaveProperty('cookie');
      expect(headers).not.toHaveProperty('x-requested-by');
    }
  });

  test('that cannot be kept make no failure of what has worked', async () => {
    await getRequest(CONFIG);
    shop.backEnd.reply({ path: COUPON, body: { claimed: true }, headers: { 'Set-Cookie': 'a=1; Path=/' } });
    const save = jest.spyOn(sessionStorage, 'setItem').mockImplementation(() => {
      throw new Error('The storage is full.');
    });
    const reply: unknown = await postRequest(COUPON).catch((error) => error);
    save.mockRestore();
    expect(reply).toEqual({ claimed: true });
  });

  test('of replies that overlap are all kept, but none from before a sign-out', async () => {
    await getRequest(CONFIG);
    const slow = { body: {}, delayMs: 20, headers: { 'Set-Cookie': 'late=1; Path=/' } };
    shop.backEnd.reply({ path: STATES, ...slow });

    const overlapping = getRequest(STATES);
    await setCustomCookie({ preferredStoreId: '2107' });
    await overlapping;
    expect(await storedCookies()).toMatch(/^JSESSIONID=.+; preferredStoreId=2107; late=1$/);

    const late = getRequest(STATES);
    await until(() => count(STATES) === 2);
    await ServiceModuleBridge.clearCookies();
    await late;
    expect(await storedCookies()).not.toContain('late');
  });
});

test('what a back end leaves empty counts as missing, though its field is there', async () => {
  shop.backEnd.reply({ path: STATES, body: { US: null, others: [{ code: 'PR', name: null }] } });
  const reply = await getRequest<{ US?: string[] }>(STATES);
  expect(reply).toStrictEqual({ US: undefined, others: [{ code: 'PR', name: undefined }] });
});
