import type { DateTimeRequest } from './types';

const digits = (value: number, length = 2) => String(value).padStart(length, '0');

/** Formats a date for an `<input>` of type date or time, in the device's time zone. */
export const toInputText = (mode: DateTimeRequest['mode'], date: Date) =>
  mode === 'date'
    ? `${digits(date.getFullYear(), 4)}-${digits(date.getMonth() + 1)}-${digits(date.getDate())}`
    : `${digits(date.getHours())}:${digits(date.getMinutes())}`;

/** Parses the input's value into a copy of `base`, in whole minutes like the phone's dialog. */
export function fromInputText(mode: DateTimeRequest['mode'], text: string, base: Date) {
  const [first = 0, second = 0, third = 0] = text.split(/[-:]/).map(Number);
  const date = new Date(base);
  if (mode === 'date') {
    date.setFullYear(first, second - 1, third);
    date.setSeconds(0, 0);
  } else date.setHours(first, second, 0, 0);
  return date;
}
