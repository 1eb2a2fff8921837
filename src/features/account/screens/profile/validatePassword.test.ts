import { validatePassword } from './validatePassword';

const getUnmet = (text: string) =>
  Object.entries(validatePassword(text)).flatMap(([mark, isMet]) => (isMet ? [] : mark));

test.each([
  ['Wrench-9', []],
  ['abcde1!', ['characterLength']],
  [`a1!${'x'.repeat(30)}`, ['characterLength']],
  ['Wrench99', ['specialCharacter']],
  ['Wrench_x', ['oneNumber']],
  ['éééé 2027', ['oneLetter']],
  ['', ['characterLength', 'oneNumber', 'oneLetter', 'specialCharacter']],
])('"%s" lacks %j', (text, unmet) => expect(getUnmet(text)).toEqual(unmet));
