import { fitmentOf, type Fitment } from '../world/catalogue/fitment';
import { fillTemplate, readFacts } from '../world/repair/facts';
import type { Product, Vehicle } from '../world/types';
import { needsOf } from '../world/vehicles/needs';
import { possibleVehicles } from '../world/vehicles/vehicles';

/**
 * The fitment, in the terms of each reply. Where a reply has only yes or no, a part that fits with some of the
 * possible engines counts as fitting. `fittingEngines` then names these engines, and so the app knows that the
 * customer has to check.
 */
const toReplies = (fitment: Fitment) => {
  const fits = fitment === 'fits' || fitment === 'needs an engine';
  const isSpecific = fitment !== 'universal';
  return {
    shelf: {
      vehicleFitmentFlag: fits,
      vehicleFitmentLabel: isSpecific ? (fits ? 'Vehicle Specific' : '') : 'Universal Products',
    },
    search: {
      vehicleFit: {
        universal: 'FIT',
        fits: 'FIT',
        'does not fit': 'DOES_NOT_FIT',
        'needs an engine': 'NEED_MORE_INFO',
        'needs a vehicle': 'NEEDS_BASE_VEHICLE',
      }[fitment],
    },
    product: { vehicleFitFlag: fits, vehicleSpecificFlag: isSpecific },
    acesProduct: {
      vehicleFit: fitment === 'needs an engine' ? 'NEED_MORE_INFO' : fits ? 'FITS' : 'DOES_NOT_FIT',
      vehicleFitment: isSpecific ? 'VEHICLE_SPECIFIC' : 'UNIVERSAL',
    },
    /** A line in the cart or in the saved list can't name an engine, so "needs an engine" counts as not fitting. */
    line: { vehicleFit: fitment === 'fits', vehicleSpecific: isSpecific },
  };
};

export const fitmentReplies = (product: Product, vehicle?: Vehicle) => toReplies(fitmentOf(product, vehicle));

/** The engines with which a part fits, if the engine of the customer's vehicle isn't known. */
export const fittingEngines = (product: Product, vehicle?: Vehicle) =>
  vehicle && fitmentOf(product, vehicle) === 'needs an engine'
    ? possibleVehicles(vehicle)
        .filter((one) => fitmentOf(product, one) === 'fits')
        .map(({ engine }) => `${engine} engine`)
    : [];

/** The two wiper blades of a vehicle may differ in size. */
const sideOf = ({ fits }: Product, vehicle?: Vehicle) => {
  if (fits?.need !== 'wiper' || !vehicle) return undefined;
  const [driver, passenger] = needsOf(possibleVehicles(vehicle)[0]!).wiper ?? [];
  if (fits.value === driver) return 'Driver side';
  return fits.value === passenger ? 'Passenger side' : undefined;
};

/** An oil change often takes more than one bottle. */
const amountOf = (product: Product, vehicle?: Vehicle) =>
  vehicle && product.fits?.need === 'oil' && fitmentOf(product, vehicle) === 'fits'
    ? fillTemplate('This engine takes {oilAmount}', readFacts(vehicle) ?? {})
    : undefined;

/** What to know about the part before buying it for this vehicle. */
export const notesOf = (product: Product, vehicle?: Vehicle) =>
  [product.shelf.partType.note, sideOf(product, vehicle), amountOf(product, vehicle)].filter(
    (note) => note !== undefined,
  );
