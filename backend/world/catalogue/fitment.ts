import type { Product, Vehicle } from '../types';
import { needsOf } from '../vehicles/needs';
import { possibleVehicles } from '../vehicles/vehicles';

export type Fitment = 'universal' | 'fits' | 'does not fit' | 'needs an engine' | 'needs a vehicle';

/** Whether a product fits the customer's vehicle. */
export const fitmentOf = ({ fits }: Product, vehicle?: Vehicle): Fitment => {
  if (!fits) return 'universal';
  if (!vehicle) return 'needs a vehicle';
  const possible = possibleVehicles(vehicle);
  const fitting = possible.filter((one) => needsOf(one)[fits.need]?.includes(fits.value));
  if (fitting.length === 0) return 'does not fit';
  return fitting.length === possible.length ? 'fits' : 'needs an engine';
};

/**
 * Whether a part is sure to fit. Recommended parts must be, because the customer can add them to the cart with one
 * tap.
 */
export const isSureToFit = (product: Product, vehicle?: Vehicle) =>
  ['fits', 'universal'].includes(fitmentOf(product, vehicle));

/** Whether two positions may be the same: "Front Left" matches "Front" and an empty position, but not "Rear". */
export const isSamePosition = (one = '', other = '') => one.startsWith(other) || other.startsWith(one);
