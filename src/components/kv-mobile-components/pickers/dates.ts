import { dayjs } from '@/core/dayjs';

const PATTERN = 'YYYY-MM-DD';

/**
 * A date text such as 2024-03-07 as a moment of that day, wherever the phone is; now, without a text. Gives an invalid
 * date for any other text.
 */
export function parseDate(text?: string | null): Date {
  if (text === undefined || text === null) return new Date();
  const date = dayjs(text, PATTERN, true).toDate();
  // Away from midnight, where a change of the clocks would make it another day.
  date.setHours(12);
  return date;
}

export const formatDate = (date: Date): string => dayjs(date).format(PATTERN);

/** March 07, 2024; today as a date text, when the text was none. */
export function formatAsPrettyDate(text?: string | null): string {
  const date = dayjs(parseDate(text));
  return date.isValid() ? date.format('MMMM DD, YYYY') : formatDate(new Date());
}
