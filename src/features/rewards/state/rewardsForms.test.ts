/*
 * Tests the rewards forms through their schemas, and the phone mask on its own. Each invalid case
 * changes one field of a valid form, so the reported error can only come from that field. Just the
 * first issue is compared, because a value can break several rules at once and the order of the
 * rules decides which message comes first.
 */
import { phoneNumberMask } from './fieldRules';
import { LookUpMyIDSchema } from './lookUpMyIDSchema';
import { rewardsIDSchema } from './rewardsIDSchema';
import { SignUpSchema } from './signUpSchema';

/**
 * Already in corrected form, with a straight apostrophe and no outer spaces, because a later test
 * expects parsing to return exactly these values.
 */
const join = { firstName: 'Ann-Lee', lastName: "O'Hara", zipCode: '68102', phoneNumber: '(402) 555-0163' };
const lookUp = { lastName: 'Whitfield', phoneNumber: '(402) 555-0163', zipMail: 'dana+shop@example.com' };
const typed = { rewardsID: '7104820036114528' };

// An empty first name also breaks the rule for two characters, but the "required" rule comes
// earlier. The rewards ID in the last case has 15 characters, one too few.
test.each([
  [SignUpSchema, join, { firstName: '' }, 'First name is required.'],
  [SignUpSchema, join, { firstName: 'A' }, 'Invalid name'],
  [SignUpSchema, join, { lastName: 'a'.repeat(31) }, 'You have reached the max character limit.'],
  [SignUpSchema, join, { firstName: 'Ann Lee Jo' }, 'Only one space is allowed in this name.'],
  [SignUpSchema, join, { firstName: 'José' }, 'Only dashes, apostrophes, and tildes are allowed in names.'],
  [SignUpSchema, join, { zipCode: '6810' }, 'Enter a valid Zip code.'],
  [SignUpSchema, join, { phoneNumber: '(402) 555-016' }, 'Please enter your ten-digit phone number.'],
  [LookUpMyIDSchema, lookUp, { zipMail: '' }, 'Email or ZIP code is required.'],
  [
    LookUpMyIDSchema,
    lookUp,
    { zipMail: '6810' },
    'Please enter the 5-digit ZIP code or email address on your account.',
  ],
  [rewardsIDSchema, typed, { rewardsID: '710482003611452' }, 'Rewards ID must be 16 characters long'],
])(
  'a form accepts valid values, and reports the first error of an invalid one',
  (schema, good, wrong, message) => {
    // Without this check, a rule that rejects everything could go unnoticed in the cases below.
    expect(schema.safeParse(good).success).toBe(true);
    expect(schema.safeParse({ ...good, ...wrong }).error?.issues[0]?.message).toBe(message);
  },
);

test('the curly apostrophes and extra spaces of phone keyboards are corrected', () => {
  // Compares the parsed output and not just its validity, since the corrected text is what the
  // form passes on.
  expect(SignUpSchema.parse({ ...join, lastName: 'O’Hara ' })).toEqual(join);
  expect(LookUpMyIDSchema.parse({ ...lookUp, zipMail: `${lookUp.zipMail} ` })).toEqual(lookUp);
});

// Text without digits gives an empty string, digits after the tenth are dropped, and a number that
// is already formatted stays the same.
test.each([
  ['', ''],
  ['none', ''],
  ['1234', '(123) 4'],
  ['123456789012', '(123) 456-7890'],
  ['(123) 456-7890', '(123) 456-7890'],
])('%p is formatted as %p', (text, masked) => expect(phoneNumberMask(text)).toBe(masked));
