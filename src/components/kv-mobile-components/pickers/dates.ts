import { dayjs } from '@/core/dayjs';

const PATTERN = 'YYYY-MM-DD';

/**
 * Parses a date such as "2024-03-07" as local time. Returns the current time without a text, and an invalid date for
 * any other text.
 */
export function parseDate(text?: string | null): Date {
  if (text === undefined || text === null) return new Date();
  const date = dayjs(text, PATTERN, true).toDate();
  // Noon, because at midnight a daylight saving change could shift the day.
  date.setHours(12);
  return date;
}

export const formatDate = (date: Date): string => dayjs(date).format(PATTERN);

/** Returns "March 07, 2024", or today as "2024-03-07" if the text isn't a date. */
export function formatAsPrettyDate(text?: string | null): string {
  const date = dayjs(parseDate(text));
  return date.isValid() ? date.format('MMMM DD, YYYY') : formatDate(new Date());
}
