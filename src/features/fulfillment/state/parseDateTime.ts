import { dayjs, type Dayjs } from '@/core/dayjs';

/**
 * Parses a time of the back end, such as "2027-03-05T14:00:00-06:00". Some services send the offset without its colon,
 * which not every JavaScript engine can parse. A time without an offset counts as local time.
 */
export const parseDateTime = (text?: string | null): Dayjs =>
  dayjs((text ?? '').replace(/([+-]\d{2})(\d{2})$/, '$1:$2') || Number.NaN);
