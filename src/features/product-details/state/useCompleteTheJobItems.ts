import { useQuery } from '@tanstack/react-query';
import { getCompleteTheJobEnabled } from '@/core/configuration/globalConfig';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useEnabledWhenOnTop } from '@/core/shopping/useEnabledWhenOnTop';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { mayNotFit, type VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { type CompleteTheJobItem, getCompleteTheJobItems, type MainProduct } from '../api/completeTheJob';

export interface CompleteTheJobData {
  /** Whether every part is available and has a price. */
  displayAffinity: boolean;
  affinityItems: CompleteTheJobItem[];
}

type Product = MainProduct & { originalPartTypeId?: string; vehicleFitmentLabel?: VehicleFitment };

/** A part without a price would make the whole job seem cheaper than it is. */
export const isAvailable = ({ price, availabilityInfo: stock }: CompleteTheJobItem) =>
  price > 0 &&
  [stock.bopusQuantity, stock.nddQuantity, stock.sddQuantity, stock.sthQuantity].some(
    (quantity) => quantity > 0,
  );

async function fuzzyFilterItems(product: Product): Promise<CompleteTheJobData | null> {
  // A part that doesn't fit the vehicle belongs to no job on it.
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

/** The parts for a job with this product, for the current vehicle and store. */
export function useCompleteTheJobItems(product?: Product) {
  const isEnabled = useAppSelector(getCompleteTheJobEnabled);
  const shoppingKey = useAppSelector(getShoppingKey);
  return useQuery({
    queryKey: ['complete-the-job', product, shoppingKey],
    queryFn: () => fuzzyFilterItems(product!),
    enabled: useEnabledWhenOnTop(!!isEnabled && !!product),
  });
}
