/*
 * Builds the content of a box that states the size or grade a vehicle needs, such as a battery
 * group or an oil viscosity. The part type of the category names the need, commonNeeds looks up
 * its values for the vehicle, and the matching entry of columns turns them into display columns.
 * If any of these steps gives nothing, the result is undefined and the caller shows no box.
 */
import type { Origins } from '../server/origins';
import type { Category } from '../world/catalogue/categories';
import type { Vehicle } from '../world/types';
import { needsOf, type Need } from '../world/vehicles/needs';
import { possibleVehicles } from '../world/vehicles/vehicles';
import { diagramPicture } from './pictureAddresses';

interface Column {
  attribute: string;
  value: string;
  subtext?: string;
  /** Shown after a tap on the column. */
  about?: string;
  /** Shown instead of the attribute. */
  picture?: string;
}

/**
 * The order of the values matters, as each function takes them by position: for wipers, the driver
 * side comes first.
 */
const columns: Partial<Record<Need, (values: string[], origins: Origins) => Column[]>> = {
  battery: ([group], origins) => [
    {
      attribute: 'Group Size',
      value: group!,
      about: 'Length, width and height of the battery, and where its terminals are.',
    },
    { attribute: 'Voltage', value: '12 V' },
    { attribute: 'Terminals', value: 'Top Post', picture: diagramPicture('battery', origins) },
  ],
  oil: ([grade]) => [
    {
      attribute: 'Viscosity',
      value: grade!,
      subtext: '<i>Full synthetic or blend</i>',
      about: 'How easily the oil flows: first in the cold, then in a hot engine.',
    },
  ],
  wiper: ([driver, passenger]) => [
    { attribute: 'Driver Side', value: `${driver} in.` },
    { attribute: 'Passenger Side', value: `${passenger} in.` },
  ],
};

/** What the vehicle needs, if that is the same with all its possible engines. */
const commonNeeds = (vehicle: Vehicle, need: Need) => {
  // The values are compared as text because two separate arrays are never equal by ===. ['22',
  // '18'] becomes "22,18", so a different order counts as a different need. With a single possible
  // vehicle there is nothing to compare and its values are returned; with none, the result is
  // undefined.
  const [values, ...others] = possibleVehicles(vehicle).map((one) => needsOf(one)[need]);
  return others.every((other) => String(other) === String(values)) ? values : undefined;
};

/** The box above some shelves that tells which size or type the customer's vehicle needs. */
export const productFinder = (
  { name, partType }: Category,
  vehicle: Vehicle | undefined,
  origins: Origins,
) => {
  const need = partType?.fits;
  const values = need && vehicle && commonNeeds(vehicle, need);
  const found = values && columns[need]?.(values, origins);
  if (!found) return undefined;
  // The reply has flat, numbered fields that start at 1. For a battery, column 1 gets a tooltip
  // header and text, while column 3 gets a picture and two empty tooltip fields.
  const numbered = found.flatMap(({ attribute, about = '', picture = '' }, index) => [
    [`imageColumn${index + 1}`, picture],
    [`tooltipColumnHeader${index + 1}`, about && attribute],
    [`tooltipColumnContent${index + 1}`, about && `<p>${about}</p>`],
  ]);
  const specification = found.map(({ attribute, value }) => `${attribute} ${value}`).join(', ');
  return {
    header: `${name} for your vehicle`,
    description: `<p>${specification}: this is what the maker asks for. Your owner&rsquo;s manual has the last word.</p>`,
    warningMessage: 'A vehicle that was modified may need something else.',
    ProductFinder: found.map(({ attribute, value, subtext = '' }) => ({ attribute, value, subtext })),
    ...Object.fromEntries(numbered),
  };
};
