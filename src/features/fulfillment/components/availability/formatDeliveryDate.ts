import { dayjs } from '@/core/dayjs';
import { daysFromToday, parseDay } from '@/core/days';
import { toOrdinal } from '@/core/formatters';

const TIMESTAMP = /^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}/;
const NUMBERS_ONLY = /^\d{2}[/.-]\d{2}[/.-]\d{4}$/;

/** Turns "Mar 07" into "Mar 7th". */
export const replaceNumbersWithSuffix = (text: string): string =>
  text.replace(/\d+/g, (digits) => toOrdinal(Number(digits)));

/** The text has no year, so it means the next such day: in December, "Jan 02" is in the next year. */
function parseDayText(dayText: string) {
  // "D" also parses "07", but "DD" doesn't parse "7".
  const parse = (year: number) => dayjs(`${dayText}, ${year}`, 'MMM D, YYYY');
  const now = dayjs();
  const date = parse(now.year());
  const next = date.month() < now.month() ? parse(now.year() + 1) : date;
  return next.isValid() ? next.format('YYYY-MM-DD') : null;
}

/** Formats the delivery date of the back end: a text such as "Est. Delivery: Mar. 07", or a timestamp. */
export function formatDeliveryDate(text?: string): string {
  if (!text) return '';
  const isTimestamp = TIMESTAMP.test(text);
  const bare = text.toLowerCase().replace('est ', '').replace('est. ', '').trim();
  if (!isTimestamp && NUMBERS_ONLY.test(bare)) return text.replace('Est.', 'Est');

  const dayText = text
    .slice(text.lastIndexOf(': ') + 1)
    .replace('.', '')
    .replace(/\s+/g, ' ')
    .trim();
  // A timestamp gives the date at the place of delivery. The phone may be in another time zone.
  const day = isTimestamp ? parseDay(text) : parseDayText(dayText);
  const days = day ? daysFromToday(day) : undefined;
  if (days === 0) return 'Today';
  if (days === 1) return 'Tomorrow';
  return isTimestamp ? text : replaceNumbersWithSuffix(dayText);
}
