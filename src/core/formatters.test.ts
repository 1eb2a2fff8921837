import {
  applyThousandSeparator,
  formatPhoneNumber,
  formatPrice,
  formatTransactionDate,
  kebabCase,
  sanitizePhoneNumber,
  splitPrice,
} from './formatters';

test.each([
  [12, '12', '00'],
  [12.5, '12', '50'],
  [12.349, '12', '34'],
  ['19.999', '19', '99'],
  ['12.30', '12', '30'],
  ['0.5', '0', '50'],
  ['.5', '0', '50'],
  [0, '0', '00'],
  [0.3 - 0.1 - 0.2, '0', '00'],
])('splits the price %s', (amount, dollars, cents) => {
  expect(splitPrice(amount)).toEqual({ dollars, cents });
});

test.each(['', 'n/a', '.', null, undefined, NaN])('%p is no price', (amount) => {
  expect(splitPrice(amount)).toBeNull();
  expect(formatPrice(amount)).toBeNull();
});

test('formats prices', () => {
  expect(formatPrice(1234.5)).toBe('$1234.50');
  expect(formatPrice(12.99, '$', false)).toBe('$12');
  expect(formatPrice('7', '')).toBe('7.00');
});

test.each([
  ['12345', '12,345'],
  ['1234567', '1,234,567'],
  ['123', '123'],
  ['0001234', '0001,234'],
  ['', ''],
])('groups the digits of %p', (text, grouped) => {
  expect(applyThousandSeparator(text)).toBe(grouped);
});

test('writes phone numbers, dates and test ids', () => {
  expect(formatPhoneNumber('4025550142')).toBe('(402) 555-0142');
  expect(formatPhoneNumber(undefined)).toBe('');
  expect(sanitizePhoneNumber('(402) 555-0142')).toBe('4025550142');

  expect(formatTransactionDate('MM/DD/YYYY HH:mm:ss', '03/05/2024 14:07:00')).toBe('03/05/2024');
  expect(formatTransactionDate('MM/DD/YYYY HH:mm:ss', 'soon')).toBeNull();

  expect(kebabCase('Brake Pads')).toBe('brake-pads');
});
