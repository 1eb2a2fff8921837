import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { type CartItem, type CartProductGroup, NO_VEHICLE } from './cartRecords';

export interface CartSection {
  /** Without one of its own, a section that goes takes the others' lines with it, and they are drawn anew. */
  key: string;
  title: string;
  data: CartItem[];
}

/** The lines as the cart shows them: first those for the vehicle that is being shopped for, last those for none. */
export function prepareProductsForSections(
  groups: readonly CartProductGroup[],
  vehicle?: Pick<GarageVehicle, 'catalogVehicleId'> | null,
): CartSection[] {
  const isForNone = ({ vehicleId, vehicleName }: CartProductGroup) =>
    !vehicleId || vehicleName === NO_VEHICLE;
  const isForThis = ({ vehicleId }: CartProductGroup) => vehicleId === vehicle?.catalogVehicleId;
  const forVehicles = groups.filter((group) => !isForNone(group));
  const sections = [
    ...forVehicles
      .filter(isForThis)
      .map(({ vehicleName, items }) => ({ title: `For your ${vehicleName}`, data: items })),
    ...forVehicles
      .filter((group) => !isForThis(group))
      .map(({ vehicleName, items }) => ({ title: vehicleName, data: items })),
    {
      title: 'Items With No Vehicle Selected',
      data: groups.filter(isForNone).flatMap(({ items }) => items),
    },
  ];
  return sections
    .filter(({ data }) => data.length > 0)
    .map((section) => ({ key: section.title, ...section }));
}
