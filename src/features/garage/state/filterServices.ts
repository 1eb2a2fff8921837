import { daysFromToday, parseDay } from '@/core/days';
import type { ServiceHistoryItem } from './serviceRecords';

/** The first year in which a vehicle can have had a service: a model is sold from the year before its model year. */
export function getFirstServiceYear(vehicleYear: string): number {
  const thisYear = new Date().getFullYear();
  return Math.min(Number.parseInt(vehicleYear, 10) - 1 || thisYear, thisYear);
}

/** `period` is the value of a date filter, such as "days-90", "interval-2015" or "year-2027". */
function isInPeriod(dateCompleted: string, period: string): boolean {
  const day = parseDay(dateCompleted);
  if (!day) return false;
  const [kind, argument] = period.split('-');
  const number = Number(argument);
  const year = Number(day.slice(0, 4));
  switch (kind) {
    case 'days':
      return daysFromToday(day) > -number;
    case 'interval':
      return year >= number && year <= number + 4;
    default:
      return year === number;
  }
}

/** An empty action matches all services. */
export const filterServices = (services: ServiceHistoryItem[], action: string, period: string) =>
  services.filter(
    (service) => (!action || service.action === action) && isInPeriod(service.dateCompleted, period),
  );
