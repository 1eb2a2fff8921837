import { dayjs } from '@/core/dayjs';

/** An option of a date filter. `toDateRange` converts its value. */
export interface DateFilterOption {
  label: string;
  /** "days-90", "month-first", "year-2026", or "interval-2016" for five years. */
  value: string;
}

const defaultPresets: DateFilterOption[] = [
  { label: 'Last 90 Days', value: 'days-90' },
  { label: 'This year', value: 'month-first' },
];

/** Up to seven recent years are single options. Earlier years come in intervals of five. */
export function createServiceHistoryDateFilter(
  startYear: number | string,
  presets = defaultPresets,
): DateFilterOption[] {
  const start = Number(startYear);
  const thisYear = dayjs().year();
  const count = Math.max(thisYear - start, 0);
  const intervalCount = count > 7 ? Math.floor((count - 3) / 5) : 0;

  const years = Array.from({ length: count - 5 * intervalCount }, (_year, index) => {
    const year = String(thisYear - 1 - index);
    return { label: year, value: `year-${year}` };
  });
  const intervals = Array.from({ length: intervalCount }, (_interval, index) => {
    const first = start + 5 * (intervalCount - 1 - index);
    return { label: `${first}-${first + 4}`, value: `interval-${first}` };
  });
  return [...presets, ...years, ...intervals];
}

/** "YYYYMMDD", the format of date filters in requests. */
export const getFirstDayOfYear = (year: string) => `${year}0101`;
export const getLastDayOfYear = (year: string) => `${year}1231`;

/** Both days are included. Empty for the last 90 days, as that is the back end's default. */
export function toDateRange(value: string): { fromDate?: string; toDate?: string } {
  const [kind, year = ''] = value.split('-');
  switch (kind) {
    case 'year':
      return { fromDate: getFirstDayOfYear(year), toDate: getLastDayOfYear(year) };
    case 'interval':
      return { fromDate: getFirstDayOfYear(year), toDate: getLastDayOfYear(String(Number(year) + 4)) };
    case 'month': // "month-first": this year until today
      return { fromDate: getFirstDayOfYear(dayjs().format('YYYY')), toDate: dayjs().format('YYYYMMDD') };
    default:
      return {};
  }
}
