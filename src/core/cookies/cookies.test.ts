/*
 * Checks the session cookies from the parsing of reply headers to the copies for web views. The
 * tests share the one cookie text that `cookies.ts` holds in memory, so it is cleared before each
 * of them. Cases with late replies first take a `readCookies` snapshot, as a request does, and
 * change the session or the customer before the reply is stored.
 */
import appConfig from '../../../app.json';
import * as cookieManager from '@/platform/cookie-manager';
import { getFromKeyStore } from '@/core/environment/keyStore';
import {
  clearStoredCookies,
  COOKIES_KEY,
  cookieParser,
  mergeCookies,
  parseCookieString,
  prepareCookies,
  readCookies,
  setCustomCookie,
  storeReplyCookies,
  storeSignInCookies,
} from './cookies';
import { prepareWebViewCookies, saveManagerCookies, setWebViewCookies } from './webViewCookies';
import { setHeaderCookies, setVehicleCookies } from './customerCookies';

const stored = async () => (await readCookies()).text;

beforeEach(clearStoredCookies);

// A header is split at ", " only where a name and "=" follow. "Thu, 01 Jan 2026" stays whole,
// since a space comes before any "=".
test.each([
  [
    'a date in the middle',
    ['a=1; Expires=Thu, 01 Jan 2026 00:00:00 GMT; HttpOnly, b=2; Path=/'],
    { a: '1', b: '2' },
  ],
  ['a date at the end of a cookie', ['a=1; expires=Thu, 01-Jan-2026 00:00:00 GMT, b=2'], { a: '1', b: '2' }],
  ['several texts, the last one wins', ['a=1', 'b=; Max-Age=0', 'a=x=y'], { a: 'x=y', b: '' }],
  ['no cookies', [], {}],
])('parses the cookies of a reply: %s', (_, texts, cookies) => {
  expect(cookieParser(texts)).toEqual(cookies);
});

test('merged cookies keep their order', () => {
  expect(mergeCookies('a=1; b=2', ['b=3, c=4'])).toBe('a=1; b=3; c=4');
  expect(mergeCookies('', ['b=3', 'c=4'])).toBe('b=3; c=4');
  expect(prepareCookies(parseCookieString('t=x=y; u='))).toBe('t=x=y; u=');
  expect(parseCookieString('')).toEqual({});
});

test('the app’s own cookies replace and remove stored ones, also when written in parallel', async () => {
  // The reply's cookies are stored as they come. The next `setCustomCookie` drops `count` for its
  // "NaN", and `rewardsId` because the account has none.
  await storeReplyCookies(await readCookies(), ['JSESSIONID=1', 'rewardsId=9', 'count=NaN']);
  // Both calls write `userVehicleCount`. The second one's change runs last and gets the first
  // one's result, so "0" becomes "3": two vehicles plus the default one.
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

  // Without a default vehicle its five cookies go, but the count "0" stays, as it is a non-empty
  // text.
  await setVehicleCookies({ defaultVehicle: null, vehicles: [] });
  expect(await stored()).toBe(
    'JSESSIONID=1; profileId=7; userType=4; preferredStoreId=2107; userVehicleCount=0',
  );
});

test('cleared cookies stay cleared: late changes and replies are ignored', async () => {
  await setCustomCookie({ JSESSIONID: 'old' });
  const sent = await readCookies();
  // The change starts first but waits for `readCookies`. By then the clearing has marked the
  // customer as changed, so `profileId` is dropped.
  await Promise.all([setCustomCookie({ profileId: '7' }), clearStoredCookies()]);
  await storeReplyCookies(sent, ['a=1']);
  expect(await stored()).toBe('');
});

test.each([
  ['is ignored', storeReplyCookies, false, 'JSESSIONID=2'],
  ['counts if it opens a session', storeReplyCookies, true, 'JSESSIONID=2; a=1'],
  ['makes its session the current one after a sign-in', storeSignInCookies, false, 'JSESSIONID=1; a=1'],
])('a late reply of another session %s', async (_, store, mayReplaceSession, cookies) => {
  await setCustomCookie({ JSESSIONID: '1' });
  const sent = await readCookies();
  await setCustomCookie({ JSESSIONID: '2' });
  // Sent with session 1 while session 2 is current. The reply brings no session cookie of its own,
  // so the expected `JSESSIONID` shows which session was kept.
  await store(sent, ['a=1'], mayReplaceSession);
  expect(await stored()).toBe(cookies);
});

test('without a working key store, the cookies last until the app is closed', async () => {
  const fail = () => {
    throw new Error('The phone has been given another lock.');
  };
  const broken = [
    jest.spyOn(sessionStorage, 'setItem').mockImplementation(fail),
    jest.spyOn(sessionStorage, 'getItem').mockImplementation(fail),
  ];
  await setCustomCookie({ JSESSIONID: '1' });
  // The text in memory is set before the key store is tried, so the failed write loses nothing
  // here.
  expect(await stored()).toBe('JSESSIONID=1');
  expect(await getFromKeyStore(COOKIES_KEY)).toBe('');
  for (const method of broken) method.mockRestore();
});

describe('web views', () => {
  const environment = appConfig.expo.extra.environment;
  afterEach(() => {
    globalThis.__ENVIRONMENT__ = undefined;
  });

  test('get the session’s cookies for https only, without those of the bot manager', async () => {
    const set = jest.spyOn(cookieManager, 'setManagedCookie').mockResolvedValue();
    // Only the first call is refused; the other two must still be made.
    set.mockRejectedValueOnce(new Error('A phone refuses this name.'));
    globalThis.__ENVIRONMENT__ = {
      ...environment,
      kvUrl: 'https://staging-www.kestrova.example',
      stagingAccessCookie: { name: 'uxt-token', value: 'open' },
    };
    await setCustomCookie({ ak_bmsc: 'x', 'a@b': '1', JSESSIONID: 'y', bm_sv: 'z' });
    await setWebViewCookies();

    const common = { domain: '.kestrova.example', path: '/', version: '1', httpOnly: false, secure: true };
    expect(set.mock.calls).toEqual([
      ['https://staging-www.kestrova.example', { name: 'a@b', value: '1', ...common }],
      ['https://staging-www.kestrova.example', { name: 'JSESSIONID', value: 'y', ...common }],
      ['https://staging-www.kestrova.example', { name: 'uxt-token', value: 'open', ...common }],
    ]);
    // The staging cookie is added while copying and isn't in the stored text, so it is absent
    // here.
    expect(prepareWebViewCookies(await stored())).toBe('a@b=1; JSESSIONID=y');
  });

  test('hand their cookies back after a sign-in', async () => {
    await setCustomCookie({ JSESSIONID: 'old', userType: '3' });
    const managed = { JSESSIONID: { name: 'JSESSIONID', value: 'new' }, a: { name: 'a', value: '1' } };
    // `JSESSIONID` is replaced in place, `userType` stays because the web view has none, and `a`
    // is appended.
    expect(await saveManagerCookies(managed)).toBe('JSESSIONID=new; userType=3; a=1');
    expect(await stored()).toBe('JSESSIONID=new; userType=3; a=1');
  });
});
