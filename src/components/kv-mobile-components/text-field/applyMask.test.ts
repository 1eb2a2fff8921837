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
  ['a digit in the middle is deleted', '(206) 5|5-0142', PHONE_MASK, '(206) 5|50-142'],
  ['another digit is typed in its place', '(206) 59|50-142', PHONE_MASK, '(206) 59|5-0142'],
  ['a digit is typed into a full field', '(206) 59|55-0142', PHONE_MASK, '(206) 5|55-0142'],
  ['a hyphen is deleted', '(206) 555|0142', PHONE_MASK, '(206) 555|-0142'],
  ['a number is typed with its country code', '(120) 655-50142|', PHONE_MASK, '(206) 555-0142|'],
  ['a ZIP code is pasted with the state', 'WA 98101-1234|', '99999', '98101|'],
  ['a saved card has a year with four digits', '09/2031|', DATE_MASK, '09/31|'],
  ['a month is typed with one digit', '5|', DATE_MASK, '05|'],
  ['the same month is pasted with its year', '5/31|', DATE_MASK, '05/31|'],
  ['a ZIP code is pasted over one with the same ending', '98102-4321|', '99999', '98102|'],
])('%s', (_, typed, mask, expected) => {
  const { text, cursor } = editMasked(typed.replace('|', ''), typed.indexOf('|'), mask);
  expect(`${text.slice(0, cursor)}|${text.slice(cursor)}`).toBe(expected);
});
