import type { OpeningHours, Store } from './types';

const short = { open: '10:00', close: '17:00' };

const fourthThursday = (year: number) => {
  const firstWeekday = new Date(Date.UTC(year, 10, 1)).getUTCDay();
  return 22 + ((11 - firstWeekday) % 7);
};

/** The days of a year with other opening hours or none. */
export const holidaysOf = (year: number): { day: string; hours: OpeningHours | null }[] => [
  { day: `${year}-01-01`, hours: short },
  { day: `${year}-07-04`, hours: short },
  { day: `${year}-11-${fourthThursday(year)}`, hours: null },
  { day: `${year}-12-25`, hours: null },
];

/** Stores that never close and stores without any hours have no holiday hours. */
export const hasHolidayHours = ({ hours }: Store) =>
  hours.some(Boolean) && !hours.every((today) => today?.close === '24:00');

/** The opening hours on a day such as "2027-03-05". */
export const hoursOn = (store: Store, day: string): OpeningHours | null => {
  const usualHours = store.hours[new Date(`${day}T00:00:00Z`).getUTCDay()]!;
  const holiday = holidaysOf(Number(day.slice(0, 4))).find((one) => one.day === day);
  return holiday && hasHolidayHours(store) ? holiday.hours : usualHours;
};
