/*
 * Checks the year options and the conversion of option values to request dates, both relative to
 * jest's fake clock.
 */
import { createServiceHistoryDateFilter, toDateRange } from './dateFilters';
import { getToday } from './days';

// Today is in 2026.
test.each([
  [2026, ''],
  [2019, '2025 2024 2023 2022 2021 2020 2019'],
  [2018, '2025 2024 2023 2018-2022'],
  ['2001', '2025 2024 2023 2022 2021 2016-2020 2011-2015 2006-2010 2001-2005'],
])('the options since %s', (startYear, years) => {
  // Skips the two presets. For 2018, eight years give one interval of five and three single years.
  const [, , ...options] = createServiceHistoryDateFilter(startYear);
  expect(options.map(({ label }) => label).join(' ')).toBe(years);
});

test.each([
  ['days-90', {}],
  ['month-first', { fromDate: '20270101', toDate: '20270305' }],
  ['year-2025', { fromDate: '20250101', toDate: '20251231' }],
  ['interval-2016', { fromDate: '20160101', toDate: '20201231' }],
])('the range of %s on 5 March 2027', (value, range) => {
  // Late evening in local time: in American time zones, a UTC date would already be 6 March.
  jest.setSystemTime(new Date(2027, 2, 5, 23, 30));
  expect(getToday()).toBe('2027-03-05');
  expect(toDateRange(value)).toEqual(range);
});
