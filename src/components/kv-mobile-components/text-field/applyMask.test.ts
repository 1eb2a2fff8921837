import { applyMask } from './applyMask';

test.each([
  ['5', '(5'],
  ['(555', '(555'],
  ['(5551', '(555) 1'],
  ['(555) ', '(555'], // the 1 was just deleted
  ['(555) 123-45678', '(555) 123-4567'],
  ['555.123.4567', '(555) 123-4567'],
  ['+1 555-123-4567', '(555) 123-4567'],
  ['abc', ''],
])('%s becomes %s', (text, masked) => {
  expect(applyMask(text, '(999) 999-9999')).toBe(masked);
});
