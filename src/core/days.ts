import { dayjs } from '@/core/dayjs';

/**
 * A day is a text such as "2027-03-05". It is never converted between time zones, so it is the same day everywhere.
 */
const PATTERN = 'YYYY-MM-DD';

/** The format of purchase dates in replies. */
export const DATE_PATTERN = 'MM/DD/YYYY HH:mm:ss';

const american = /^(\d{1,2})\/(\d{1,2})\/(\d{4})(?!\d)/;
const iso = /^(\d{4})-(\d{2})-(\d{2})(?!\d)/;

/**
 * Parses "3/5/2027", "03/05/2027 14:07:00" and ISO dates. Null for any other text. dayjs alone would leave the parsing to
 * the JavaScript engine, and the phone's engine understands fewer formats than a browser's.
 */
export function parseDay(text?: string | null): string | null {
  const [, month, dayOfMonth, year] = american.exec(text ?? '') ?? [];
  const day = year
    ? `${year}-${month!.padStart(2, '0')}-${dayOfMonth!.padStart(2, '0')}`
    : (iso.exec(text ?? '')?.[0] ?? '');
  return dayjs(day, PATTERN, true).isValid() ? day : null;
}

/** Formats the day in a text by a dayjs pattern. Empty if the text has no day. */
export function formatDay(text: string | null | undefined, pattern: string): string {
  const day = parseDay(text);
  return day ? dayjs(day).format(pattern) : '';
}

/** Today in the phone's time zone. */
export const getToday = () => dayjs().format(PATTERN);

/** 0 is today, 1 tomorrow, -1 yesterday. */
export const daysFromToday = (day: string) => dayjs(day).diff(getToday(), 'day');
