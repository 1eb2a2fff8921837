/*
 * Checks delivery dates against a fixed today, including the turn of the year and timestamps with
 * an offset.
 */
import { formatDeliveryDate } from './formatDeliveryDate';

// On 2025-12-31, "Jan. 01" has an earlier month than today, so it's read as 2026-01-01 and shows
// "Tomorrow".
test.each([
  ['2025-03-05', 'Est. Delivery: Mar. 07', 'Mar 7th'],
  ['2025-03-06', 'Est. Delivery: Mar. 07', 'Tomorrow'],
  ['2025-03-07', 'Est. Delivery: Mar. 07', 'Today'],
  ['2025-03-06', 'Est. Delivery: Mar 7', 'Tomorrow'],
  ['2025-03-05', '03/07/2025', '03/07/2025'],
  ['2025-03-05', 'Est. 03/07/2025', 'Est 03/07/2025'],
  ['2025-12-31', 'Est. Delivery: Jan. 01', 'Tomorrow'],
  ['2025-12-30', 'Jan 11', 'Jan 11th'],
  ['2025-02-28', 'Mar 01', 'Tomorrow'],
  ['2025-03-05', '2 to 3 days', '2nd to 3rd days'],
  ['2025-03-05', '2025-03-07T12:00:00-06:00', '2025-03-07T12:00:00-06:00'],
  // The date counts as it is written, not in the time zone of the phone.
  ['2025-03-05', '2025-03-06T00:30:00-06:00', 'Tomorrow'],
  ['2025-03-05', '2025-03-06T23:30:00-0600', 'Tomorrow'],
  ['2025-03-05', undefined, ''],
])('on %s, "%s" reads "%s"', (today, text, shown) => {
  // Ten minutes before midnight, local time: counting hours instead of calendar days would give
  // wrong results here.
  jest.setSystemTime(new Date(`${today}T23:50:00`));
  expect(formatDeliveryDate(text)).toBe(shown);
});
