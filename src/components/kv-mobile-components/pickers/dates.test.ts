/*
 * Checks that dates survive parsing and formatting; the expected "2026-06-15" needs a test clock
 * set to that day.
 */
import { formatAsPrettyDate, formatDate, parseDate } from './dates';

test.each(['2024-03-07', '2024-02-29', '2026-12-31'])('%s stays the same day', (text) => {
  expect(formatDate(parseDate(text))).toBe(text);
});

test('a date is formatted with its full month, and an invalid one becomes today', () => {
  expect(formatAsPrettyDate('2024-03-07')).toBe('March 07, 2024');
  expect(formatAsPrettyDate('07/03/2024')).toBe('2026-06-15');
  // Fits the pattern, but February has no 31st day.
  expect(formatAsPrettyDate('2024-02-31')).toBe('2026-06-15');
});
