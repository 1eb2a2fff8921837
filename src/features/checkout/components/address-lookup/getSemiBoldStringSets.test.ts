/*
 * Checks the splitting by wrapping bold parts in asterisks. The end of a range is exclusive:
 * '2-4,6-7' marks '02' and the first 'a'.
 */
import { getSemiBoldStringSets } from './getSemiBoldStringSets';

test.each([
  [undefined, '1402 Farnam'],
  ['', '1402 Farnam'],
  ['0-4', '*1402* Farnam'],
  ['2-4,6-7', '14*02* F*a*rnam'],
  ['5-10', '1402 *Farna*m'],
])('the matched text is bold: %s', (Highlight, text) => {
  const segments = getSemiBoldStringSets({ Text: '1402 Farnam', Highlight });
  expect(segments.map(({ bold, str }) => (bold ? `*${str}*` : str)).join('')).toBe(text);
});
