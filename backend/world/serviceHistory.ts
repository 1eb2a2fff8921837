/*
 * Calculates a plausible service history from a list of jobs and their intervals. Each job is
 * repeated as often as its interval fits into the mileage, and the dates assume that the car was
 * driven the same distance every day. The newest records come first.
 */
import { DAY_MS, formatDate } from './days';
import type { ServiceRecord } from './types';

interface Job {
  itemName: string;
  action: string;
  /**
   * At 45,000 miles, an interval of 20,000 gives records at 20,000 and 40,000.
   */
  everyMiles: number;
  brand?: string;
  partCost?: string;
  /** Missing if the owner does the work. */
  laborCost?: string;
}

/** The usual maintenance jobs. */
const jobs: Job[] = [
  {
    itemName: 'Engine oil and filter',
    action: 'change',
    everyMiles: 6000,
    brand: 'Northway',
    partCost: '34.99',
  },
  { itemName: 'Tires', action: 'rotate', everyMiles: 7500, laborCost: '24.00' },
  {
    itemName: 'Engine air filter',
    action: 'replace',
    everyMiles: 20_000,
    brand: 'Purelane',
    partCost: '18.49',
  },
  { itemName: 'Wiper blades', action: 'replace', everyMiles: 14_000, brand: 'Clearlane', partCost: '45.98' },
  { itemName: 'Brake pads', action: 'inspect', everyMiles: 15_000 },
  {
    itemName: 'Front brake pads',
    action: 'replace',
    everyMiles: 42_000,
    brand: 'Granite Stop',
    partCost: '54.99',
  },
  { itemName: 'Battery', action: 'replace', everyMiles: 55_000, brand: 'Ironvolt', partCost: '189.99' },
  { itemName: 'Coolant', action: 'change', everyMiles: 60_000, laborCost: '119.00' },
];

/** The maintenance of a car that was bought new, up to its current mileage. */
export const createServiceHistory = (now: Date, boughtInYear: number, mileage: number): ServiceRecord[] => {
  const bought = Date.UTC(boughtInYear, 2, 14);
  // With 36,500 miles in 1,000 days, this is 36.5, so the oil change at 6,000 miles falls about
  // 164 days after the purchase. A mileage of zero gives no records, so nothing is divided by the
  // resulting zero.
  const milesPerDay = mileage / ((now.getTime() - bought) / DAY_MS);
  // Sorting comes before numbering, so the record with the highest mileage gets the ID 60000 and
  // older ones count down. An empty cost also leaves its provider empty.
  return jobs
    .flatMap((job) =>
      Array.from({ length: Math.floor(mileage / job.everyMiles) }, (_, index) => ({
        ...job,
        miles: (index + 1) * job.everyMiles,
      })),
    )
    .sort((one, other) => other.miles - one.miles)
    .map(({ miles, itemName, action, brand = '', partCost = '', laborCost = '' }, index) => ({
      id: String(60_000 - index),
      itemName,
      action,
      dateCompleted: formatDate(new Date(bought + (miles / milesPerDay) * DAY_MS)),
      mileageCompleted: String(miles),
      additionalInfo: '',
      laborCost,
      laborProvider: laborCost && 'Dundee Auto Care',
      otherItem: '',
      otherCost: '',
      brand,
      partCost,
      partNumber: '',
      partProvider: partCost && 'Kestrova',
    }));
};
