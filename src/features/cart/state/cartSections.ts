import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { type CartItem, type CartProductGroup, NO_VEHICLE } from './cartRecords';

export interface CartSection {
  /** Without a key, `SectionList` uses the index, and mounts all lines below a removed section again. */
  key: string;
  title: string;
  data: CartItem[];
}

/** The lines as the cart shows them: first for the selected vehicle, then for others, then without a vehicle. */
export function prepareProductsForSections(
  groups: readonly CartProductGroup[],
  vehicle?: Pick<GarageVehicle, 'catalogVehicleId'> | null,
): CartSection[] {
  const hasNoVehicle = ({ vehicleId, vehicleName }: CartProductGroup) =>
    !vehicleId || vehicleName === NO_VEHICLE;
  const isForSelected = ({ vehicleId }: CartProductGroup) => vehicleId === vehicle?.catalogVehicleId;
  const withVehicle = groups.filter((group) => !hasNoVehicle(group));
  const sections = [
    ...withVehicle
      .filter(isForSelected)
      .map(({ vehicleName, items }) => ({ title: `For your ${vehicleName}`, data: items })),
    ...withVehicle
      .filter((group) => !isForSelected(group))
      .map(({ vehicleName, items }) => ({ title: vehicleName, data: items })),
    {
      title: 'Items With No Vehicle Selected',
      data: groups.filter(hasNoVehicle).flatMap(({ items }) => items),
    },
  ];
  return sections
    .filter(({ data }) => data.length > 0)
    .map((section) => ({ key: section.title, ...section }));
}
