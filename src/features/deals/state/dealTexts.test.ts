/*
 * Pins down which descriptions yield a price and how expiration dates read.
 */
import { extractPriceFromDescription, getExpiryLine } from './dealTexts';

// "$1,29" is null: the comma lacks three digits after it, and a bare "1" may not precede ",2".
test.each([
  ['$49.99 for an oil change', '49.99'],
  ['$1,299.00 for a lift', '1299.00'],
  ['$20, filter included', '20'],
  ['$49.99ea', null],
  ['$1,29 for two', null],
  ['Save $5', null],
  [undefined, ''],
])('the price in %j is %j', (description, price) => {
  expect(extractPriceFromDescription(description)).toBe(price);
});

test('a deal shows its expiration date', () => {
  expect(getExpiryLine('2027-01-22')).toBe('Expires Jan 22nd, 2027');
  expect(getExpiryLine('03/11/2027')).toBe('Expires Mar 11th, 2027');
  expect(getExpiryLine('soon')).toBe('');
});
