import { dayjs, type Dayjs } from '@/core/dayjs';

/**
 * A moment as the back end writes it: "2027-03-05T14:00:00-06:00". Some write the offset without its colon, which not
 * every JavaScript engine can read. Without an offset the phone's own holds.
 */
export const parseDateTime = (text?: string | null): Dayjs =>
  dayjs((text ?? '').replace(/([+-]\d{2})(\d{2})$/, '$1:$2') || Number.NaN);
