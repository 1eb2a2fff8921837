/*
 * Runs the validators on sample texts, mostly at the edges of what they accept. The pass-or-fail
 * checks share one table, in which a row holds a validator, the texts it must accept and those it
 * must reject. Message functions and the two exported patterns have their own tests.
 */
import {
  descriptionValidation,
  EMAIL,
  getValidationMessage,
  isCity,
  isContactEmail,
  isEmail,
  isName,
  isOnlyNumber,
  phoneNumberValidation,
  titleValidation,
  USERNAME,
  validateFormField,
  validateName,
  zipCodeValidation,
} from './validators';

/**
 * Binding the field name gives these checks the same shape as the others in the table: one text
 * in, a boolean out.
 */
const firstName = (text: string) => validateFormField('firstName', text);
const lastName = (text: string) => validateFormField('lastName', text);
const letters = (count: number) => 'a'.repeat(count);

test.each([
  [
    isEmail,
    ['jo@shop.example', 'j.o-e_1@a.b', 'jo@shop.example, please'],
    ['jo@shop', 'jo@.shop.example', 'jo@shop.', 'j o@shop.example', '@shop.example', ''],
  ],
  [isContactEmail, ['jo@shop.example', 'jo+cars@shop.example '], ['jo+cars@shop', '']],
  [isCity, ['Ely', 'St. John’s', 'Coeur d‘Alene'], ['LA', 'Area 51', '']],
  [isName, ['Jo', letters(25)], ['J', letters(26), 'Ann-Lee', 'José', undefined]],
  [
    validateName,
    ["Anne-O'Hara", 'José', 'J', letters(40)],
    ['', letters(41), 'a-b-c-d', '-Ann', 'Ann2', undefined],
  ],
  [isOnlyNumber, ['0123'], ['', '12a', undefined]],
  [firstName, ['', 'Ann Lee'], ['Ann Lee Jo', 'Ann2']],
  [lastName, ['van der Berg Lee'], ['van der Berg Lee Jo']],
])('%p accepts only valid texts', (isGood: (text: never) => boolean, good, bad) => {
  // Filtering good and bad texts together finds both kinds of mistake, and the difference shows
  // the text that was judged wrongly.
  const passing = [...good, ...bad].filter((text) => isGood(text as never));
  expect(passing).toEqual(good);
});

test('the patterns for the sign-in match only whole e-mail addresses and user names', () => {
  expect(EMAIL.test('jo.lee@shop.example')).toBe(true);
  expect(EMAIL.test('jo.lee@shop.example, please')).toBe(false);
  // The first part of a user name may contain an @, unlike the parts after a dot.
  expect(USERNAME.test('jo@lee')).toBe(true);
  expect(USERNAME.test('jo lee')).toBe(false);
});

test('a long number is quickly rejected as an e-mail address', () => {
  // A faked clock would stand still, and the measured time would be 0 however slow the pattern is.
  jest.useRealTimers();
  const start = performance.now();
  expect(isEmail('1'.repeat(28))).toBe(false);
  expect(performance.now() - start).toBeLessThan(100);
});

test('each validation returns its message', () => {
  // Brackets, blanks and hyphens are removed before counting, which leaves 10 characters here and
  // 9 in the next case.
  expect(phoneNumberValidation('(402) 555-0142')).toBe('');
  expect(phoneNumberValidation('402555014')).toBe('Phone number must be ten digits');
  expect(zipCodeValidation('68102')).toBe('');
  expect(zipCodeValidation()).toBe('ZIP code must be five digits');
  expect([letters(50), letters(51), ''].map(titleValidation)).toEqual([
    '',
    'Please enter a valid title',
    'Please enter a valid title',
  ]);
  // The minimum is five characters: "Good" has four, "Great" has five.
  expect(['Good', 'Great'].map(descriptionValidation)).toEqual(['Please enter a valid description', '']);
  expect(getValidationMessage('x', 'Please enter a valid city')).toBe('Please enter a valid city');
  expect(getValidationMessage('', 'Please enter a valid city')).toBe('This field is required.');
});
