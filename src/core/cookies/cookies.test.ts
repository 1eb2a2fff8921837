import appConfig from '../../../app.json';
import * as cookieManager from '@/platform/cookie-manager';
import { saveToKeyStore } from '@/core/environment/keyStore';
import {
  clearStoredCookies,
  COOKIES_KEY,
  cookieParser,
  mergeCookies,
  parseCookieString,
  prepareCookies,
  prepareCookiesFromManager,
  prepareWebViewCookies,
  readCookies,
  setCustomCookie,
  setHeaderCookies,
  setVehicleCookies,
  setWebViewCookies,
  storeReplyCookies,
} from './cookies';

const stored = async () => (await readCookies()).text;

beforeEach(clearStoredCookies);

test.each([
  [
    'a date in the middle',
    ['a=1; Expires=Thu, 01 Jan 2026 00:00:00 GMT; HttpOnly, b=2; Path=/'],
    { a: '1', b: '2' },
  ],
  ['a date at the end of a cookie', ['a=1; expires=Thu, 01-Jan-2026 00:00:00 GMT, b=2'], { a: '1', b: '2' }],
  ['several texts, the last one wins', ['a=1', 'b=; Max-Age=0', 'a=x=y'], { a: 'x=y', b: '' }],
  ['nothing', [], {}],
])('a reply’s cookies are read: %s', (_, texts, cookies) => {
  expect(cookieParser(texts)).toEqual(cookies);
});

test('merged cookies keep their places', () => {
  expect(mergeCookies('a=1; b=2', ['b=3, c=4'])).toBe('a=1; b=3; c=4');
  expect(mergeCookies('', ['b=3', 'c=4'])).toBe('b=3; c=4');
  expect(prepareCookies(parseCookieString('t=x=y; u='))).toBe('t=x=y; u=');
  expect(parseCookieString('')).toEqual({});
});

test('own cookies replace and remove stored ones, also when written at the same time', async () => {
  await saveToKeyStore(COOKIES_KEY, 'JSESSIONID=1; rewardsId=9; count=NaN');
  await Promise.all([
    setHeaderCookies({ profileId: '7', userType: '4' }, '2107', undefined, '0'),
    setVehicleCookies({
      defaultVehicle: { year: '2019', make: 'Honda', model: 'Civic', engineCylinder: 'L4', vehicleId: '5' },
      vehicles: [{}, {}],
    }),
  ]);
  expect(parseCookieString(await stored())).toEqual({
    JSESSIONID: '1',
    profileId: '7',
    userType: '4',
    preferredStoreId: '2107',
    preferredVehicleYear: '2019',
    preferredVehicleMake: 'Honda',
    preferredVehicleModel: 'Civic',
    preferredVehicleEngine: 'L4',
    preferredVehicleId: '5',
    userVehicleCount: '3',
  });

  await setVehicleCookies({ defaultVehicle: null, vehicles: [] });
  expect(await stored()).toBe(
    'JSESSIONID=1; profileId=7; userType=4; preferredStoreId=2107; userVehicleCount=0',
  );
});

test('nothing of a customer who leaves gets past the clearing', async () => {
  await setCustomCookie({ JSESSIONID: 'old' });
  const [, sent] = await Promise.all([
    clearStoredCookies(),
    readCookies(),
    setCustomCookie({ profileId: '7' }),
  ]);
  expect(sent.text).toBe('JSESSIONID=old');

  await storeReplyCookies(sent, ['a=1']);
  expect(await stored()).toBe('');
});

describe('web views', () => {
  const environment = appConfig.expo.extra.environment;
  afterEach(() => {
    globalThis.__ENVIRONMENT__ = undefined;
  });

  test('get the session without the bot manager’s cookies, and only over https', async () => {
    const set = jest.spyOn(cookieManager, 'setManagedCookie').mockResolvedValue();
    globalThis.__ENVIRONMENT__ = {
      ...environment,
      kvUrl: 'https://staging-www.kestrova.example',
      stagingAccessCookie: { name: 'uxt-token', value: 'open' },
    };
    await setCustomCookie({ ak_bmsc: 'x', JSESSIONID: 'y', bm_sv: 'z' });
    await setWebViewCookies();

    const common = { domain: '.kestrova.example', path: '/', version: '1', httpOnly: false, secure: true };
    expect(set.mock.calls).toEqual([
      ['https://staging-www.kestrova.example', { name: 'JSESSIONID', value: 'y', ...common }],
      ['https://staging-www.kestrova.example', { name: 'uxt-token', value: 'open', ...common }],
    ]);
    expect(prepareWebViewCookies(await stored())).toBe('JSESSIONID=y');
  });

  test('give theirs back after a sign-in', async () => {
    await setCustomCookie({ JSESSIONID: 'old', userType: '3' });
    const managed = { JSESSIONID: { name: 'JSESSIONID', value: 'new' }, a: { name: 'a', value: '1' } };
    expect(await prepareCookiesFromManager(managed)).toBe('JSESSIONID=new; userType=3; a=1');
  });
});
