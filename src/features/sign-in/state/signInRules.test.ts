/*
 * Pins down the rules of the sign-in with tables of examples: the kind of account for each set of
 * flags, the first error of a login, and the full list of errors of a password.
 */
import { mapAccountExistenceInformation } from '../api/accountExistence';
import { getAnalyticsLoginFlow } from './loginFlow';
import { getPasswordErrors, passwordErrorMessages as messages } from './passwordSchema';
import { EmailSchema } from './signInForms';

/**
 * Uses the same letters as the keys in `loginFlow.ts`, so a row of the table reads like a key
 * there.
 */
const flags = {
  R: 'rewardsAccountExistsFlag',
  I: 'inStoreEnrollmentFlag',
  P: 'passwordExistsFlag',
  E: 'ecommerceAccountExistsFlag',
  S: 'standaloneAccountFlag',
};

test.each([
  ['PES', 'Standalone Online'],
  ['RPE', 'Online + Rewards'],
  ['RIE', 'Auto-Created'],
  ['R', 'Standalone Rewards'],
  ['RIPE', 'In-Store'],
  ['', 'No Account'],
  ['RIPES', undefined],
])('an account with %s is reported as %s', (letters, flow) => {
  // `RIE` sets the rewards, in-store and e-commerce flags to true and the other two to false.
  // `RIPES` sets all five, which matches no kind of account.
  const reply = Object.fromEntries(Object.entries(flags).map(([key, flag]) => [flag, letters.includes(key)]));
  const info = mapAccountExistenceInformation(reply);
  expect(getAnalyticsLoginFlow(info)).toBe(flow);
  expect(info.isAutoCreatedOnlineAccountFlow).toBe(letters === 'RIE');
});

test.each([
  ['', 'Email or username is required.'],
  ['abc', 'Please enter a valid email or username.'],
  ['a'.repeat(41), 'Please enter a valid email or username.'],
  [' dana@example.com', 'Please enter a valid email or username.'],
  [`${'a'.repeat(41)}@example.com`, undefined],
  ['dana@example', undefined],
  ['dana-w', undefined],
])('the login "%s" has the error %s', (email, message) => {
  // Compares only the first error, because an empty login breaks the minimum of 4 characters too.
  // The row with a leading space shows that the login isn't trimmed.
  expect(EmailSchema.safeParse({ email }).error?.issues[0]?.message).toBe(message);
});

// The second password has 4 + 27 = 31 characters, one above the limit. The last one ends in a
// curly apostrophe, which is not among the accepted special characters.
test.each([
  ['abcdefgh', [messages.containsNumber, messages.containsSpecialCharacter]],
  [`aB3_${'x'.repeat(27)}`, [messages.passwordMaxCharacters]],
  ['abcdef1_', []],
  ['abcdef1’', [messages.containsSpecialCharacter]],
])('the password %s has the errors %p', (password, errors) => {
  expect(getPasswordErrors(password)).toEqual(errors);
});
