/*
 * Checks both lookups together, row by row, with known, unknown and absent types and input modes.
 */
import { getKeyboardType, getTextContentType } from './keyboards';

it('chooses the keyboard by input mode before type, and the content by type alone', () => {
  // The last two entries are the expected results; leaving them out means that undefined is
  // expected.
  const fields: [
    type: string | undefined,
    inputMode: string | undefined,
    keyboard?: string,
    content?: string,
  ][] = [
    ['email', 'numeric', 'numeric', 'emailAddress'],
    ['email', 'unheard-of', 'email-address', 'emailAddress'],
    ['tel', undefined, 'phone-pad', 'telephoneNumber'],
    ['number', undefined, 'numeric', undefined],
    ['password', undefined, undefined, 'password'],
    [undefined, 'none', 'default', undefined],
    [undefined, undefined, undefined, undefined],
  ];
  // The input mode goes to the keyboard lookup alone, so "numeric" on an email field leaves its
  // content type as it is.
  for (const [type, inputMode, keyboard, content] of fields) {
    expect([getKeyboardType(type, inputMode), getTextContentType(type)]).toEqual([keyboard, content]);
  }
});
