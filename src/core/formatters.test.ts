import {
  applyThousandSeparator,
  formatPhoneNumber,
  formatPrice,
  formattedPhoneNumber,
  formatTransactionDate,
  kebabCase,
  roundToCents,
  sanitizePhoneNumber,
  splitPrice,
  toOrdinal,
  toPhoneDigits,
  toZip5,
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
  ['$1,299.00', '1299', '00'],
  [-0.5, '-0', '50'],
])('splits the price %s', (amount, dollars, cents) => {
  expect(splitPrice(amount)).toEqual({ dollars, cents });
});

test.each(['', 'n/a', '.', null, undefined, NaN])('%p is not a price', (amount) => {
  expect(splitPrice(amount)).toBeNull();
  expect(formatPrice(amount)).toBeNull();
});

test('formats prices', () => {
  expect(formatPrice(1234.5)).toBe('$1234.50');
  expect(formatPrice(12.99, '$', false)).toBe('$12');
  expect(formatPrice('7', '')).toBe('7.00');
  expect(formatPrice(-25.5)).toBe('-$25.50');
  expect(formatPrice(roundToCents(3 * 19.99 - 57.97))).toBe('$2.00');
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

test('formats ordinal numbers', () => {
  expect([1, 2, 3, 4, 10, 11, 12, 13, 21, 22, 30, 111].map(toOrdinal).join(' ')).toBe(
    '1st 2nd 3rd 4th 10th 11th 12th 13th 21st 22nd 30th 111th',
  );
});

test.each([
  ['+1 402-555-0142', '4025550142'],
  ['1 (402) 555-0142', '4025550142'],
  ['(402) 555-0142', '4025550142'],
  ['1402555', '1402555'],
  [null, ''],
])('the digits of the phone number %p', (text, digits) => {
  expect(toPhoneDigits(text)).toBe(digits);
});

test('cuts a ZIP code to five digits', () => {
  expect(['98101-1234', ' 02134', '981011234', undefined].map(toZip5)).toEqual([
    '98101',
    '02134',
    '98101',
    '',
  ]);
});

test('formats phone numbers, dates and test ids', () => {
  expect(formatPhoneNumber('4025550142')).toBe('(402) 555-0142');
  expect(formatPhoneNumber(undefined)).toBe('');
  expect(['4025550142', '402555014', '14025550142', '(402)55501', null].map(formattedPhoneNumber)).toEqual([
    '(402) 555-0142',
    '402555014',
    '14025550142',
    '(402)55501',
    '',
  ]);
  expect(sanitizePhoneNumber('(402) 555-0142')).toBe('4025550142');

  expect(formatTransactionDate('MM/DD/YYYY HH:mm:ss', '03/05/2024 14:07:00')).toBe('03/05/2024');
  expect(formatTransactionDate('MM/DD/YYYY HH:mm:ss', 'soon')).toBeNull();

  expect(kebabCase('Brake Pads')).toBe('brake-pads');
});
