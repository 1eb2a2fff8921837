import { daysFromToday, parseDay } from '@/core/days';
import type { ServiceHistoryItem } from './serviceRecords';

/** The first year in which something can have been done to a vehicle: models are sold from the year before theirs. */
export function getFirstServiceYear(vehicleYear: string): number {
  const thisYear = new Date().getFullYear();
  return Math.min(Number.parseInt(vehicleYear, 10) - 1 || thisYear, thisYear);
}

/** Whether a service was done in the period that a date filter's value stands for. */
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

/** An empty action stands for all of them. */
export const filterServices = (services: ServiceHistoryItem[], action: string, period: string) =>
  services.filter(
    (service) => (!action || service.action === action) && isInPeriod(service.dateCompleted, period),
  );
