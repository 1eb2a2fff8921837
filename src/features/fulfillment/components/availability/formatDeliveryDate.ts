import { dayjs } from '@/core/dayjs';
import { daysFromToday, readDay } from '@/core/days';
import { toOrdinal } from '@/core/formatters';

const MOMENT = /^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}/;
const NUMBERS_ONLY = /^\d{2}[/.-]\d{2}[/.-]\d{4}$/;

/** "Mar 07" as "Mar 7th". */
export const replaceNumbersWithSuffix = (text: string): string =>
  text.replace(/\d+/g, (digits) => toOrdinal(Number(digits)));

/** A day without a year is the next one of that name: in December, "Jan 02" is next year's. */
function readDayText(dayText: string) {
  // One "D" reads "07" as well, two refuse "7".
  const read = (year: number) => dayjs(`${dayText}, ${year}`, 'MMM D, YYYY');
  const now = dayjs();
  const date = read(now.year());
  const next = date.month() < now.month() ? read(now.year() + 1) : date;
  return next.isValid() ? next.format('YYYY-MM-DD') : null;
}

/** When a part arrives, from what the back end says: "Est. Delivery: Mar. 07", or a moment. */
export function formatDeliveryDate(text?: string): string {
  if (!text) return '';
  const isMoment = MOMENT.test(text);
  const bare = text.toLowerCase().replace('est ', '').replace('est. ', '').trim();
  if (!isMoment && NUMBERS_ONLY.test(bare)) return text.replace('Est.', 'Est');

  const dayText = text
    .slice(text.lastIndexOf(': ') + 1)
    .replace('.', '')
    .replace(/\s+/g, ' ')
    .trim();
  // Of a moment, the day where the part arrives: the phone may be in another time zone.
  const day = isMoment ? readDay(text) : readDayText(dayText);
  const days = day ? daysFromToday(day) : undefined;
  if (days === 0) return 'Today';
  if (days === 1) return 'Tomorrow';
  return isMoment ? text : replaceNumbersWithSuffix(dayText);
}
