/*
 * Tests searching, linking and opening rewards accounts over HTTP. All tests share one back end,
 * so each begins with visit, which sets the situation and creates a new client. The linking test
 * goes through the steps in the app's order: search, ask for the account, answer the question.
 */
import { start } from '../start';
import { createTestClient } from '../testClient';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => void (backEnd = await start(0)));
afterAll(() => backEnd.stop());

const visit = (situation: Parameters<typeof backEnd.situation>[0]) => {
  backEnd.situation(situation);
  return createTestClient(backEnd.url);
};
const currentUser = '/ecomm/b2c/v1/currentUser';
const link = `${currentUser}/rewards/validateRewardsAccount`;
const answer = `${currentUser}/rewards/validateSecurityQuestion`;
const search = '/ecomm/b2c/customer/v1/search';
/**
 * The name is in lower case on purpose of the checks below: the search has to ignore case. The
 * e-mail address is empty, so the postal code must match.
 */
const kowalski = {
  lastName: 'kowalski',
  telephoneNumber: '4025550199',
  postalCode: '68132',
  emailAddress: '',
};

test('a search finds one account, many (in pages) or none', async () => {
  const client = visit('guest');
  const one = (await client.call('POST', search, kowalski)).body;
  // Sixteen characters, of which only the last four are readable.
  expect(one).toMatchObject({ totalCount: 1, customers: [{ rewardsId: '************3316' }] });

  const novak = { ...kowalski, lastName: 'Novak', telephoneNumber: '4025550177', postalCode: '68104' };
  // Page 3 with 10 per page starts at index 20, so 5 of the 25 accounts are left.
  const last = (await client.call('POST', `${search}?maxResult=10&pageNumber=3`, novak)).body;
  expect(last.totalCount).toBe(25);
  expect(last.customers).toHaveLength(5);

  // The name and the phone number alone must not open a stranger's account.
  const { body } = await client.call('POST', search, { ...kowalski, postalCode: '' });
  expect(body).toEqual({ totalCount: 0, customers: [] });
});

test('an account is linked after its security question is answered, and then can’t be linked again', async () => {
  const client = visit('member');
  const [match] = (await client.call('POST', search, kowalski)).body.customers;
  // The search result hides the card's id, so the linking id names the account here. The reply
  // then has the full id, which the next step needs.
  const asked = await client.call('POST', link, { rewardsLinkingId: match.rewardsLinkingId });
  expect(asked.body).toMatchObject({ validateQuestionsRequired: true });
  const { rewardsId } = asked.body.rewardsProfileInfo;

  const reply = { rewardsId, securityQuestionKey: 'FIRST_NAME', isRegisterFlow: true };
  // A wrong answer gets the same 404 as an unknown account, and the user type below shows that
  // nothing was linked.
  expect((await client.call('POST', answer, { ...reply, securityAnswer: 'Marcus' })).status).toBe(404);
  expect((await client.call('GET', currentUser)).body.userType).toBe('4');
  // The answer is accepted in lower case, too.
  expect((await client.call('POST', answer, { ...reply, securityAnswer: 'dana' })).status).toBe(200);
  expect((await client.call('GET', currentUser)).body.userType).toBe('7');
  expect((await client.call('GET', `${currentUser}/rewards`)).body.loyaltyCardNumber).toBe(rewardsId);

  // The log-out matters: a signed-in customer who has an account is refused with "alreadyMember"
  // before the check for a linked account is reached.
  const guest = createTestClient(backEnd.url);
  await guest.call('POST', `${currentUser}/logout`, {});
  expect((await guest.call('POST', link, { rewardsId })).body.errorMessageKey).toBe('rewardsAccountLinked');
});

test('a customer who joins is a member at once, and can’t join twice', async () => {
  const client = visit('member');
  const dana = {
    email: 'dana.whitfield@example.com',
    firstName: 'Dana',
    lastName: 'Whitfield',
    postalCode: '68132',
    phoneNumber: '4025550163',
  };
  const join = (person: object) => client.call('POST', `${currentUser}/createRewardAccount`, person);
  // The last name, phone number and postal code match an existing account. That is enough for a
  // refusal, although the first name and e-mail address differ.
  const known = await join({ ...dana, lastName: 'Kowalski', phoneNumber: '4025550199' });
  expect(known.body.errorDetails[0].errorMessageDefault).toMatch(/already have a Rewards account/);
  expect((await join(dana)).status).toBe(200);
  // The number has 16 digits: the prefix 71048 and a counter padded to 11 digits.
  const account = (await client.call('GET', `${currentUser}/rewards`)).body;
  expect(account).toMatchObject({
    rewardBalance: '0.00',
    loyaltyCardNumber: expect.stringMatching(/^\d{16}$/),
  });
  // Refused because the customer has an account now, before any search for a matching one.
  expect((await join(dana)).status).toBe(409);
});
