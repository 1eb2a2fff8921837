/*
 * Tests sessions over HTTP against one running back end. Every visit() is a separate client with
 * its own cookies, so a test can play several people at once. The back end is shared by the tests
 * and put back to the guest situation before each of them, and a test that needs another start
 * sets its own situation first.
 */
import { start } from '../start';
import { createTestClient } from '../testClient';
import { samplePassword } from '../world/customers';

let backEnd: Awaited<ReturnType<typeof start>>;
// Port 0 takes free ports, so the tests don't collide with a back end that is already running.
beforeAll(async () => void (backEnd = await start(0)));
beforeEach(() => backEnd.situation('guest'));
afterAll(() => backEnd.stop());

const login = '/ecomm/b2c/v1/currentUser/v2/loginUser';
const marcus = { login: 'Marcus.Bell@example.com', password: samplePassword, autoLogin: 'true' };
/**
 * Login and password are the same four letters, which the login route takes as a silent renewal
 * and not as credentials.
 */
const renewal = { login: 'auto', password: 'auto', autoLogin: 'true' };
const currentUser = '/ecomm/b2c/v1/currentUser';

const visit = () => {
  const client = createTestClient(backEnd.url);
  const header = async () => (await client.call('GET', '/ecomm/b2c/v3/page/header')).body;
  return { ...client, header };
};

test('each client has its own session, and signing in changes only that one', async () => {
  const [guest, member] = [visit(), visit()];
  expect(await guest.header()).toMatchObject({
    myAccountMap: { anonymous: 'true', userType: '3' },
    storeDetails: { storeNumber: '6997' },
    miniCartMap: { itemCount: 0 },
  });

  expect((await member.call('POST', login, marcus)).status).toBe(200);
  expect(await member.header()).toMatchObject({
    myAccountMap: { anonymous: 'false', userType: '7', rewardsId: '7104820036114528' },
    storeDetails: { storeNumber: '2107' },
    vehicleMap: { make: 'Honda', vehicleCount: '1' },
  });
  expect((await guest.header()).myAccountMap.anonymous).toBe('true');

  await member.call('POST', '/ecomm/b2c/v1/currentUser/logout');
  expect((await member.header()).myAccountMap.anonymous).toBe('true');
  // Marcus signed in with autoLogin, yet the renewal fails: logging out must also end what the
  // cookie allows.
  expect((await member.call('POST', login, renewal)).status).toBe(401);
});

test('a stranger who knows a guest’s session id is not signed in along with the guest', async () => {
  const [member, stranger] = [visit(), visit()];
  // The first call gives the member a session id, which the stranger then copies before the
  // sign-in.
  await member.header();
  stranger.cookies.set('JSESSIONID', member.cookies.get('JSESSIONID')!);
  await member.call('POST', login, marcus);
  expect((await member.header()).myAccountMap.anonymous).toBe('false');
  // The old id must not lead to the signed-in session, even though both clients shared it a moment
  // ago.
  expect((await stranger.header()).myAccountMap.anonymous).toBe('true');
});

test('a wrong password and a missing captcha token are refused', async () => {
  const client = visit();
  const wrong = await client.call('POST', login, { ...marcus, password: 'wrong' });
  expect(wrong).toMatchObject({ status: 401, body: { errorCode: '1001' } });
  // Without a login the body doesn't fit the schema, so this is a 400 and not a 401.
  expect((await client.call('POST', login, { password: 'x' })).status).toBe(400);

  backEnd.set({ config: { RECAPTCHA_ENFORCED_FOR_LOGIN: 'true' } });
  const captcha = createTestClient(backEnd.origins.captcha);
  const { token } = (await captcha.call('POST', '/recaptcha/api2/check')).body;
  const statuses = [];
  for (const googleRecaptchaToken of ['made up', token, token])
    statuses.push((await client.call('POST', login, { ...marcus, googleRecaptchaToken })).status);
  // The invented token fails, the real one works once, and its second use is refused although the
  // password is right.
  expect(statuses).toEqual([400, 200, 400]);
});

test('an expired session is renewed only with the cookie that keeps a customer signed in', async () => {
  backEnd.situation('member');
  const client = visit();
  await client.header();
  backEnd.expireSession();
  // The cookie alone doesn't sign anyone in on this call. The client has to ask for a renewal
  // first.
  expect((await client.call('GET', currentUser)).status).toBe(401);
  expect((await client.call('POST', login, renewal)).status).toBe(200);
  expect((await client.call('GET', currentUser)).body.firstName).toBe('Dana');

  // The app also starts a new session by itself after half an hour.
  backEnd.expireSession();
  await client.call('GET', '/ecomm/b2c/v1/utility/startSession');
  expect((await client.call('GET', currentUser)).status).toBe(200);

  const forgotten = visit();
  await forgotten.call('POST', login, { ...marcus, autoLogin: 'false' });
  // With the cookie gone, nothing tells who this client was once its session expires.
  forgotten.cookies.delete('rememberedLogin');
  backEnd.expireSession();
  expect((await forgotten.call('GET', currentUser)).status).toBe(401);
  expect((await forgotten.call('POST', login, renewal)).status).toBe(401);
});

test('a guest’s vehicles and store outlive the session, and are kept when the guest signs in', async () => {
  backEnd.situation('guest with a vehicle and a store');
  const client = visit();
  await client.call('POST', '/ecomm/b2c/v2/currentUser/vehicles', { vehicleId: '3201181' });
  backEnd.expireSession();
  // The situation's one vehicle and the one just added make 2.
  expect((await client.header()).vehicleMap).toMatchObject({ model: 'Camry', vehicleCount: '2' });
  await client.call('POST', login, { ...marcus, login: 'elena.ruiz@example.com' });
  // The count of 4 is her garage after the merge, where a vehicle that both have would count once.
  // The Camry stays on top because the guest's preferred vehicle replaces hers.
  expect(await client.header()).toMatchObject({
    storeDetails: { storeNumber: '2107' },
    vehicleMap: { model: 'Camry', vehicleCount: '4' },
  });
});

test('a cart costs the same after signing in', async () => {
  backEnd.situation('guest ready to check out');
  const client = visit();
  const getPrice = async () =>
    (await client.call('GET', '/ecomm/b2c/order/v4/details')).body.grandOrderPriceInfo;
  await client.call('POST', '/ecomm/b2c/v1/coupons/claimCoupon', { promotionId: 'SAVE15' });
  const price = await getPrice();
  // Without a discount before the sign-in, equal prices would not show that the promo code was
  // kept.
  expect(price.promotionsPrice).toBeGreaterThan(0);
  await client.call('POST', login, marcus);
  // This needs a customer whose own cart adds nothing to the price.
  expect(await getPrice()).toEqual(price);
});
