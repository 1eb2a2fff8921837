/*
 * Lists the names of the rules that a password breaks, in the order in which `validatePassword`
 * returns them.
 */
import { validatePassword } from './validatePassword';

const getUnmet = (text: string) =>
  Object.entries(validatePassword(text)).flatMap(([rule, isMet]) => (isMet ? [] : rule));

// The length rows sit just outside the limits, with 7 and 33 characters. "é" isn't counted as a
// letter.
test.each([
  ['Wrench-9', []],
  ['abcde1!', ['characterLength']],
  [`a1!${'x'.repeat(30)}`, ['characterLength']],
  ['Wrench99', ['specialCharacter']],
  ['Wrench_x', ['oneNumber']],
  ['éééé 2027', ['oneLetter']],
  ['', ['characterLength', 'oneNumber', 'oneLetter', 'specialCharacter']],
])('"%s" breaks the rules %j', (text, unmet) => expect(getUnmet(text)).toEqual(unmet));
