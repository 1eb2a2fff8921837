import type { Product, Vehicle } from '../types';
import { needsOf } from '../vehicles/needs';
import { possibleVehicles } from '../vehicles/vehicles';

export type Fitment = 'universal' | 'fits' | 'does not fit' | 'needs an engine' | 'needs a vehicle';

/** Whether a product fits what the customer shops for. */
export const fitmentOf = ({ fits }: Product, vehicle?: Vehicle): Fitment => {
  if (!fits) return 'universal';
  if (!vehicle) return 'needs a vehicle';
  const possible = possibleVehicles(vehicle);
  const fitting = possible.filter((one) => needsOf(one)[fits.need]?.includes(fits.value));
  if (fitting.length === 0) return 'does not fit';
  return fitting.length === possible.length ? 'fits' : 'needs an engine';
};

/** For what is offered unasked, and goes into the cart with one press. */
export const surelyFits = (product: Product, vehicle?: Vehicle) =>
  ['fits', 'universal'].includes(fitmentOf(product, vehicle));

/** Whether two parts go to the same place of a vehicle, as far as both say: "Front Left" is "Front", but not "Rear". */
export const isSamePlace = (one = '', other = '') => one.startsWith(other) || other.startsWith(one);
