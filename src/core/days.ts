import { dayjs } from '@/core/dayjs';

/**
 * A day is a text such as "2027-03-05", taken as it was written: never converted, so that it's the same day in every
 * time zone. Only moments are shown by the phone's clock.
 */
const PATTERN = 'YYYY-MM-DD';

/** How the back end writes the moment of a purchase. */
export const DATE_PATTERN = 'MM/DD/YYYY HH:mm:ss';

const american = /^(\d{1,2})\/(\d{1,2})\/(\d{4})(?!\d)/;
const iso = /^(\d{4})-(\d{2})-(\d{2})(?!\d)/;

/**
 * The day in "3/5/2027", "03/05/2027 14:07:00" or any ISO text; null in any other. dayjs alone leaves such texts to the
 * JavaScript engine, and the phone's can't read what the browser's can.
 */
export function readDay(text?: string | null): string | null {
  const [, month, dayOfMonth, year] = american.exec(text ?? '') ?? [];
  const day = year
    ? `${year}-${month!.padStart(2, '0')}-${dayOfMonth!.padStart(2, '0')}`
    : (iso.exec(text ?? '')?.[0] ?? '');
  return dayjs(day, PATTERN, true).isValid() ? day : null;
}

/** The same day as customers read it, by a pattern of dayjs; empty where the text has none. */
export function formatDay(text: string | null | undefined, pattern: string): string {
  const day = readDay(text);
  return day ? dayjs(day).format(pattern) : '';
}

/** Today by the phone's clock. */
export const getToday = () => dayjs().format(PATTERN);

/** 0 is today, 1 tomorrow, -1 yesterday. */
export const daysFromToday = (day: string) => dayjs(day).diff(getToday(), 'day');
