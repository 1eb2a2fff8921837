/*
 * Checks the labels of the options after the first two, for start years given as numbers or as
 * text, with today in 2026.
 */
import { createServiceHistoryDateFilter } from './createServiceHistoryDateFilter';

// Today is in 2026.
test.each([
  [2026, ''],
  [2019, '2025 2024 2023 2022 2021 2020 2019'],
  [2018, '2025 2024 2023 2018-2022'],
  ['2001', '2025 2024 2023 2022 2021 2016-2020 2011-2015 2006-2010 2001-2005'],
])('the years since %s', (startYear, years) => {
  const [, , ...options] = createServiceHistoryDateFilter(startYear);
  expect(options.map(({ label }) => label).join(' ')).toBe(years);
});
