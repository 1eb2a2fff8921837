import { AKAMAI_BOT_DENY_REQUEST, GENERIC_ERROR_MESSAGE } from '@/core/constants';
import { COOKIES_KEY, setCustomCookie } from '@/core/cookies/cookies';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { fetchAllUserData } from '@/core/session/sessionApi';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { store } from '@/core/store/store';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { getUserStatus } from './botProtection';
import { getErrorText, handleServiceError } from './serviceErrors';
import {
  deleteRequest,
  getExternalUrl,
  getRequest,
  patchRequest,
  postExternalUrl,
  postQuery,
  postRequest,
} from './requests';
import { settle, waitForSignOut, startTestShop, until } from './testShop';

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

const sentTo = (path: string) => shop.sentTo(path);
const count = (path: string) => sentTo(path).length;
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

describe('error replies', () => {
  beforeEach(() => getRequest(CONFIG));
  const solve = (answer: string) =>
    shop.backEnd.reply({ path: '/ask/PerimeterX/handleResponse', body: { answer } });

  test('after a solved bot challenge the request is sent again', async () => {
    solve('solved');
    shop.backEnd.reply({ path: STATES, status: 403, times: 1 });
    await expect(getRequest(STATES)).resolves.toHaveProperty('US');
  });

  test('after a solved bot challenge the error of the second request is reported', async () => {
    solve('solved');
    shop.backEnd.reply({ path: COUPON, status: 403, times: 1 });
    shop.backEnd.reply({ path: COUPON, status: 400, body: { errorMessageDefault: 'No such code' } });
    const error: unknown = await postRequest(COUPON).catch((failure) => failure);
    expect(getErrorText(error)).toBe('No such code');
  });

  test('an unsolved bot challenge is tracked without the URL’s query', async () => {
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

  test('after a reply says "human", the next event still has the old status', async () => {
    shop.backEnd.reply({ path: STATES, status: 403, headers: { 'Set-Cookie': '_pxdc=Bot' }, times: 1 });
    await expect(getRequest(STATES)).rejects.toMatchObject({ status: 403 });
    shop.backEnd.reply({ path: STATES, headers: { 'Set-Cookie': '_pxdc=Human' } });
    await getRequest(STATES);
    trackEvent('Logout', { My_Account_Clicks: 'Logout' });
    trackEvent('Logout', { My_Account_Clicks: 'Logout' });

    await until(() => vendorCalls('trackEvent').length > 5);
    const events = vendorCalls('trackEvent').filter(({ vendor }) => vendor === 'Tealium');
    expect(events.map(({ args }) => (args[1] as { humanCookie: string }).humanCookie)).toEqual([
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

  test.each([
    [
      'a web page, as a shop’s Wi-Fi sends it,',
      '<!DOCTYPE html><html><body>Welcome to our Wi-Fi</body></html>',
    ],
    ['nothing', ''],
  ])('%s instead of data is an error', async (_, body) => {
    const failure = { response: { data: { errorMessageDefault: GENERIC_ERROR_MESSAGE } } };
    shop.backEnd.reply({ path: STATES, body });
    await expect(getRequest(STATES)).rejects.toMatchObject(failure);
    await expect(postQuery(STATES, {})).rejects.toMatchObject(failure);
    await expect(getExternalUrl(`${shop.backEnd.url}${STATES}`)).rejects.toMatchObject(failure);
    // Some endpoints may reply with nothing.
    shop.backEnd.reply({ path: ACCOUNT, body: '' });
    expect([await getRequest(ACCOUNT), await deleteRequest(ACCOUNT)]).toEqual(['', '']);
  });

  test('a 503 means maintenance only if the health check fails too', async () => {
    shop.backEnd.reply({ path: STATES, status: 503 });
    shop.backEnd.reply({ path: '/robots.txt', body: '<!doctype html>', times: 1 });
    await expect(getRequest(STATES)).rejects.toMatchObject({ status: 503 });
    expect(store.getState().app.isMaintenanceBreak).toBe(false);

    shop.backEnd.reply({ path: '/robots.txt', status: 503 });
    for (const _ of [1, 2]) await expect(getRequest(STATES)).rejects.toThrow('Maintenance Break');
    expect(store.getState().app.isMaintenanceBreak).toBe(true);
    expect(count('/robots.txt')).toBe(2);
    expect(sentTo('/robots.txt')[0]?.query).toEqual({ cache: String(Date.now()) });
  });
});

test('a list in a query repeats its name', async () => {
  await getRequest(CONFIG, { ids: ['1', '2'] });
  expect(sentTo(CONFIG)[0]?.query).toEqual({ ids: ['1', '2'] });
});

describe('headers', () => {
  test('depend on the request', async () => {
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

  test('for bot protection are updated as soon as the vendor has new ones', async () => {
    await getRequest(CONFIG);
    jest.spyOn(console, 'log').mockImplementation();
    dispatchEvent(new CustomEvent('vendor:PxNewHeaders', { detail: '{"X-PX-AUTHORIZATION":"2"}' }));
    await getRequest(CONFIG);
    await getRequest(CONFIG);
    expect(sentTo(CONFIG).map(({ headers }) => headers['x-px-authorization'])).toEqual([undefined, '2', '2']);
  });
});

test('error reports and events contain no passwords and no session ids', async () => {
  await signIn();
  shop.backEnd.reply({ path: `${ACCOUNT}$`, status: 400, body: { errorCode: '7' } });
  shop.backEnd.reply({ path: '/ecomm', status: 401 });
  const error: unknown = await postRequest(`${ACCOUNT}?email=me`, { password: 'open sesame' }).catch(
    (failure) => failure,
  );
  const [, session = '?'] = /JSESSIONID=(\w+)/.exec(await storedCookies()) ?? [];
  await settle(Promise.allSettled([getRequest(HEADER)]));

  expect(JSON.parse(JSON.stringify(error))).toEqual({
    message: 'Request failed with status code 400',
    status: 400,
    code: 'ERR_BAD_REQUEST',
    path: ACCOUNT,
    data: { errorCode: '7' },
  });
  await waitForSignOut();
  await until(() => vendorCalls('trackError').length > 1);
  expect(JSON.stringify(shop.backEnd.events())).not.toMatch(new RegExp(`${session}|sesame|rememberedLogin`));
});

describe('cookies', () => {
  test('are only sent to the retailer, and only stored from there', async () => {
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

  test('that can’t be stored don’t make a successful request fail', async () => {
    await getRequest(CONFIG);
    shop.backEnd.reply({ path: COUPON, body: { claimed: true }, headers: { 'Set-Cookie': 'a=1; Path=/' } });
    const save = jest.spyOn(sessionStorage, 'setItem').mockImplementation(() => {
      throw new Error('The storage is full.');
    });
    const reply: unknown = await postRequest(COUPON).catch((error) => error);
    save.mockRestore();
    expect(reply).toEqual({ claimed: true });
  });

  test('of parallel replies are all stored, but not those of a request from before a sign-out', async () => {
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

test('null in a reply becomes undefined, and the key stays', async () => {
  shop.backEnd.reply({ path: STATES, body: { US: null, others: [{ code: 'PR', name: null }] } });
  const reply = await getRequest<{ US?: string[] }>(STATES);
  expect(reply).toStrictEqual({ US: undefined, others: [{ code: 'PR', name: undefined }] });
});
