import type { OpeningHours, Store } from './types';

const short = { open: '10:00', close: '17:00' };

const fourthThursday = (year: number) => {
  const firstWeekday = new Date(Date.UTC(year, 10, 1)).getUTCDay();
  return 22 + ((11 - firstWeekday) % 7);
};

/** The days of a year on which the stores keep other hours, or none. */
export const holidaysOf = (year: number): { day: string; hours: OpeningHours | null }[] => [
  { day: `${year}-01-01`, hours: short },
  { day: `${year}-07-04`, hours: short },
  { day: `${year}-11-${fourthThursday(year)}`, hours: null },
  { day: `${year}-12-25`, hours: null },
];

/** When a store is open on a day such as "2027-03-05". A store without any hours has no holidays either. */
export const hoursOn = ({ hours }: Store, day: string): OpeningHours | null => {
  const usual = hours[new Date(`${day}T00:00:00Z`).getUTCDay()]!;
  const holiday = holidaysOf(Number(day.slice(0, 4))).find((one) => one.day === day);
  return holiday && hours.some(Boolean) ? holiday.hours : usual;
};
