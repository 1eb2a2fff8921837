import { dayjs } from '@/core/dayjs';

/** A period to choose. `toDateRange` reads its value. */
export interface DateFilterOption {
  label: string;
  /** "days-90", "month-first", "year-2026" or "interval-2016", which is five years. */
  value: string;
}

const defaultPresets: DateFilterOption[] = [
  { label: 'Last 90 Days', value: 'days-90' },
  { label: 'This year', value: 'month-first' },
];

/** The recent years stand alone, at most seven of them; what lies before them comes in spans of five. */
export function createServiceHistoryDateFilter(
  startYear: number | string,
  presets = defaultPresets,
): DateFilterOption[] {
  const start = Number(startYear);
  const thisYear = dayjs().year();
  const count = Math.max(thisYear - start, 0);
  const spanCount = count > 7 ? Math.floor((count - 3) / 5) : 0;

  const years = Array.from({ length: count - 5 * spanCount }, (_year, index) => {
    const year = String(thisYear - 1 - index);
    return { label: year, value: `year-${year}` };
  });
  const spans = Array.from({ length: spanCount }, (_span, index) => {
    const first = start + 5 * (spanCount - 1 - index);
    return { label: `${first}-${first + 4}`, value: `interval-${first}` };
  });
  return [...presets, ...years, ...spans];
}

/** "YYYYMMDD", as the filters by date want it. */
export const getFirstDayOfYear = (year: string) => `${year}0101`;
export const getLastDayOfYear = (year: string) => `${year}1231`;

/** The days, both included, that a date filter's value asks for: none for the last 90 days, the back end's default. */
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
