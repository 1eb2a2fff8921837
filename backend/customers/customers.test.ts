/*
 * Tests signing in, one-time codes, locked accounts, setup links and new accounts through the HTTP
 * interface of a running back end. The tests share one back end, and each starts from the guest
 * situation. A visit is a client whose requests share a session, while messages and customers are
 * read straight from the back end's state.
 */
import { start } from '../start';
import { createTestClient } from '../testClient';
import { samplePassword } from '../world/customers';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => void (backEnd = await start(0)));
beforeEach(() => backEnd.situation('guest'));
afterAll(() => backEnd.stop());

const currentUser = '/ecomm/b2c/v1/currentUser';
const marcus = 'marcus.bell@example.com';

const visit = () => {
  const client = createTestClient(backEnd.url);
  const post = (path: string, body: object) => client.call('POST', `${currentUser}${path}`, body);
  return {
    ...client,
    post,
    signIn: async (proof: { password: string } | { otp: string }, login = marcus) =>
      (await post('/v2/loginUser', { login, autoLogin: 'true', ...proof })).status,
    // Requests a code for Marcus and takes the six digits from the latest message. The result can
    // be passed to signIn as it is, as the extra field has no effect there.
    sendCode: async (how: { destination?: 'SMS' } = {}) => {
      await post('/dynamic-credential', { loginId: marcus, ...how });
      const { to, text } = backEnd.messages().at(-1)!;
      return { to, otp: /\d{6}/.exec(text)![0] };
    },
  };
};
/**
 * Looks the customer up at each call, so that it sees the world of the current situation.
 */
const findMarcus = () => backEnd.state.world.customers.find(({ email }) => email === marcus)!;

// The rows name just the fields that matter for them. Elena signs in with a user name, so the
// reply tells her e-mail address, which it leaves out if the login contains an @.
test.each([
  [marcus, { passwordExistsFlag: true, rewardsAccountExistsFlag: true, standaloneAccountFlag: false }],
  ['Elena-Ruiz', { passwordExistsFlag: true, email: 'elena.ruiz@example.com' }],
  ['dana.whitfield@example.com', { rewardsAccountExistsFlag: false, standaloneAccountFlag: true }],
  ['grace.osei@example.com', { passwordExistsFlag: false, inStoreEnrollmentFlag: true }],
  ['nobody@example.com', { ecommerceAccountExistsFlag: false, passwordExistsFlag: false }],
])('tells which accounts %s has, without the whole phone number', async (login, expected) => {
  const { body } = await visit().post('/accountExistenceInformation', { login });
  expect(body).toMatchObject(expected);
  // Four digits in a row may be shown, but not five. Somebody without a phone number has no such
  // field.
  expect(body.phoneNumber ?? '').not.toMatch(/\d{5}/);
});

test('a code signs in once, before it expires, and only the latest one', async () => {
  const client = visit();
  const first = await client.sendCode();
  const second = await client.sendCode({ destination: 'SMS' });
  expect([first.to, second.to]).toEqual([marcus, '4025550128']);
  // This attempt counts as a wrong try for the second code, which still has four left.
  expect(await client.signIn(first)).toBe(401);
  expect(await client.signIn(second)).toBe(200);
  expect(await client.signIn(second)).toBe(401);

  const late = await client.sendCode();
  // Moves the end of the ten minutes into the past instead of waiting for it.
  findMarcus().passcode!.expires = Date.now() - 1;
  expect(await client.signIn(late)).toBe(401);

  const guessed = await client.sendCode();
  // Five wrong tries use the code up, so that even the right digits are refused afterwards.
  for (let attempt = 0; attempt < 5; attempt++) await client.signIn({ otp: 'wrong' });
  expect(await client.signIn(guessed)).toBe(401);
});

test('too many wrong passwords lock the account, and a code unlocks it for a new password', async () => {
  const client = visit();
  // The count goes from 0 to 5 here, and the lock is tested before the password. That is why the
  // next attempt gets 423 although its password is right.
  for (let attempt = 0; attempt < 5; attempt++) expect(await client.signIn({ password: 'guess' })).toBe(401);
  expect(await client.signIn({ password: samplePassword })).toBe(423);

  const { otp } = await client.sendCode();
  expect(await client.signIn({ otp })).toBe(200);
  // The password is checked before the permission to change it is used up, so the next request can
  // still succeed.
  expect((await client.post('/resetPassword', { password: 'simple' })).status).toBe(400);
  expect((await client.post('/resetPassword', { password: 'Wrench-99' })).status).toBe(204);
  // Somebody who finds the phone unlocked can't change the password again.
  expect((await client.post('/resetPassword', { password: 'Wrench-98' })).status).toBe(400);
  expect(await visit().signIn({ password: 'Wrench-99' })).toBe(200);
});

test('an account that was opened in a store accepts no password until its owner has chosen one', async () => {
  const grace = 'grace.osei@example.com';
  const client = visit();
  // An empty password must not equal the missing one.
  expect(await client.signIn({ password: '' }, grace)).toBe(401);
  // Asking about an account without a password is what sends the setup link.
  await client.post('/accountExistenceInformation', { login: grace });
  const [link] = /http\S+/.exec(backEnd.messages()[0]!.text)!;
  const choose = (password: string) =>
    fetch(link, { method: 'POST', body: new URLSearchParams({ password }) });
  // A refused password leaves the link valid for another try, while an accepted one ends it.
  expect(await (await choose('simple')).text()).toContain('at least 8 characters');
  await choose('Wrench-99');
  expect((await choose('Wrench-98')).status).toBe(404);
  expect(await client.signIn({ password: 'Wrench-99' }, grace)).toBe(200);
});

/**
 * Serves as the form and also as the proof for signIn. The form's schema drops the fields that it
 * doesn't know, such as login.
 */
const noel = {
  login: 'noel.park@example.com',
  email: 'noel.park@example.com',
  firstName: 'Noel',
  lastName: 'Park',
  password: 'Wrench-99',
  addresses: [{ items: { type: 'homeAddress', postalCode: '68104', phoneNumber: '4025550111' } }],
};

test('a new account includes a rewards account, and each e-mail address can have only one', async () => {
  backEnd.set({ config: { RECAPTCHA_ENFORCED_FOR_USER_REGISTRATION: 'false' } });
  const client = visit();
  expect((await client.post('', noel)).status).toBe(201);
  expect(await client.signIn(noel, noel.email)).toBe(200);
  expect((await client.call('GET', currentUser)).body).toMatchObject({ firstName: 'Noel', userType: '7' });
  expect((await client.post('', noel)).body.errorMessageKey).toBe('emailTaken');
});

test('a new account can be linked to a rewards account only after its security question was answered', async () => {
  backEnd.set({ config: { RECAPTCHA_ENFORCED_FOR_USER_REGISTRATION: 'false' } });
  const client = visit();
  const rewardsNumber = '7104550012873316';
  // The refusal comes before anything is created, so the same e-mail address is still free for the
  // second try.
  expect((await client.post('', { ...noel, rewardsNumber })).status).toBe(400);
  const proof = { rewardsId: rewardsNumber, securityQuestionKey: 'FIRST_NAME', securityAnswer: 'Dana' };
  // The answer is remembered in the session, so it has to come from the same client as the form.
  await client.post('/rewards/validateSecurityQuestion', proof);
  expect((await client.post('', { ...noel, rewardsNumber })).status).toBe(201);
  await client.signIn(noel, noel.email);
  expect((await client.call('GET', `${currentUser}/rewards`)).body.loyaltyCardNumber).toBe(rewardsNumber);
});
