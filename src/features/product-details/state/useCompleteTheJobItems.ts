import { useQuery } from '@tanstack/react-query';
import { getCompleteTheJobEnabled } from '@/core/configuration/globalConfig';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useEnabledWhenOnTop } from '@/core/shopping/useEnabledWhenOnTop';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { mayNotFit, type VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { type CompleteTheJobItem, getCompleteTheJobItems, type LeadingProduct } from '../api/completeTheJob';

export interface CompleteTheJobData {
  /** Each of them can be had in some way, at a price that is known. */
  displayAffinity: boolean;
  affinityItems: CompleteTheJobItem[];
}

type Product = LeadingProduct & { originalPartTypeId?: string; vehicleFitmentLabel?: VehicleFitment };

/** A part without a price would make the whole job seem cheaper than it is. */
export const isAvailable = ({ price, availabilityInfo: left }: CompleteTheJobItem) =>
  price > 0 &&
  [left.bopusQuantity, left.nddQuantity, left.sddQuantity, left.sthQuantity].some((quantity) => quantity > 0);

async function findItems(product: Product): Promise<CompleteTheJobData | null> {
  // No job on this vehicle is done with a part that doesn't fit.
  if (mayNotFit(product.vehicleFitmentLabel)) return null;
  if (!product.fulfillmentOptions?.some(({ available }) => available)) return null;
  const affinityItems = await getCompleteTheJobItems({
    vehicleId: getDefaultVehicle(getState())?.catalogVehicleId,
    storeId: getStoreId(getState()),
    productId: product.originalPartTypeId || product.id,
    product,
  });
  if (affinityItems.length === 0) return null;
  return { displayAffinity: affinityItems.every(isAvailable), affinityItems };
}

/** The parts that a job on the product also takes. They are for one vehicle and one store. */
export function useCompleteTheJobItems(product?: Product) {
  const isEnabled = useAppSelector(getCompleteTheJobEnabled);
  const shoppingKey = useAppSelector(getShoppingKey);
  return useQuery({
    queryKey: ['complete-the-job', product, shoppingKey],
    queryFn: () => findItems(product!),
    enabled: useEnabledWhenOnTop(!!isEnabled && !!product),
  });
}
