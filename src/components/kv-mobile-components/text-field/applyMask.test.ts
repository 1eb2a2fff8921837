import { applyMask, DATE_MASK, editMasked, PHONE_MASK } from './applyMask';

test.each([
  ['5', '(5'],
  ['(555', '(555'],
  ['(5551', '(555) 1'],
  ['(555) ', '(555'],
  ['(555) 123-45678', '(555) 123-4567'],
  ['555.123.4567', '(555) 123-4567'],
  ['+1 555-123-4567', '(555) 123-4567'],
  ['1-206-555-0142', '(206) 555-0142'],
  ['٢٠٦٥٥٥٠١٤٢', '(206) 555-0142'],
  ['۲۰۶', '(206'],
  ['abc', ''],
])('%s becomes %s', (text, masked) => {
  expect(applyMask(text, PHONE_MASK)).toBe(masked);
});

// "|" marks the cursor.
test.each([
  ['a digit in the middle deleted', '(206) 5|5-0142', PHONE_MASK, '(206) 5|50-142'],
  ['and another typed in its place', '(206) 59|50-142', PHONE_MASK, '(206) 59|5-0142'],
  ['one more than there is room for', '(206) 59|55-0142', PHONE_MASK, '(206) 5|55-0142'],
  ['a hyphen deleted', '(206) 555|0142', PHONE_MASK, '(206) 555|-0142'],
  ['a number typed with its country code', '(120) 655-50142|', PHONE_MASK, '(206) 555-0142|'],
  ['a ZIP code pasted with the state', 'WA 98101-1234|', '99999', '98101|'],
  ['the whole year of a saved card', '09/2031|', DATE_MASK, '09/31|'],
  ['a month of one digit', '5|', DATE_MASK, '05|'],
  ['the same pasted with its year', '5/31|', DATE_MASK, '05/31|'],
  ['over another one that ends alike', '98102-4321|', '99999', '98102|'],
])('%s', (_, typed, mask, expected) => {
  const { text, cursor } = editMasked(typed.replace('|', ''), typed.indexOf('|'), mask);
  expect(`${text.slice(0, cursor)}|${text.slice(cursor)}`).toBe(expected);
});
