import { daysFromToday, formatDay, parseDay } from './days';

test.each([
  ['3/5/2027', '2027-03-05'],
  ['12/31/2027 11:59:59 PM', '2027-12-31'],
  ['2027-03-06', '2027-03-06'],
  // The day must not change with the time zone: midnight in Omaha is still the day before in Denver.
  ['2027-03-06T00:00:00-06:00', '2027-03-06'],
  ['2027-03-06T23:59:59.000-0600', '2027-03-06'],
  ['2028-02-29', '2028-02-29'],
  ['2027-02-29', null],
  ['2/29/2027', null],
  ['13/1/2027', null],
  ['Est. Delivery: Mon, Jan 6', null],
  ['', null],
  [undefined, null],
])('the day in "%s" is %s', (text, day) => {
  expect(parseDay(text)).toBe(day);
});

test('`formatDay` formats a day, and gives an empty text for anything else', () => {
  expect(formatDay('3/5/2027 11:59:59 PM', 'MMMM D, YYYY')).toBe('March 5, 2027');
  expect(formatDay('soon', 'MMMM D, YYYY')).toBe('');
});

// Clocks change on March 14 and November 7 in the United States: these days have 23 and 25 hours.
test.each([
  [[2027, 2, 13, 23, 30], '2027-03-14', 1],
  [[2027, 2, 14, 0, 30], '2027-03-15', 1],
  [[2027, 2, 14, 23, 30], '2027-03-14', 0],
  [[2027, 10, 7, 0, 30], '2027-11-08', 1],
  [[2027, 10, 7, 23, 30], '2027-11-06', -1],
  [[2027, 11, 31, 23, 30], '2028-03-30', 90],
] as const)('counted from %j, %s is %i days away', ([year, month, ...rest], day, count) => {
  jest.setSystemTime(new Date(year, month, ...rest));
  expect(daysFromToday(day)).toBe(count);
});
