import { getDealsBadgeWithoutVehicleEnabled, getDealsFlowEnabled } from '@/core/configuration/monetateFlags';
import { useAppSelector } from '@/core/store/hooks';
import { DealsBadge } from '@/features/deals/components/DealsBadge';
import { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { usePreferredOption } from '@/features/fulfillment/state/useFulfillmentOption';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import type { ProductDetails } from '@/features/product-details/state/productDetailsRecords';
import type { Product } from '../../state/productRecords';
import { useIsOnSearchResults } from './useIsOnSearchResults';

/** Shows deals only for parts that are available, fit the vehicle and aren't discounted already. */
export function TileDeals({ item, testID }: { item: Product | ProductDetails; testID?: string }) {
  const isForCustomer = useAppSelector(
    (state) =>
      getDealsFlowEnabled(state) && (getDefaultVehicle(state) || getDealsBadgeWithoutVehicleEnabled(state)),
  );
  const isOnSearchResults = useIsOnSearchResults();
  const isAvailable = !!usePreferredOption(item);
  const hasDeals =
    !!item.dealsAvailableQty &&
    Number(item.discountPrice) === 0 &&
    item.vehicleFitmentLabel !== VehicleFitment.DOESNOTFIT;
  if (!isForCustomer || !isAvailable || !hasDeals) return null;
  return (
    <DealsBadge
      item={item}
      label={item.dealConfigurableLabel}
      testID={testID ?? (isOnSearchResults ? 'SEARCH_TEST_DEAL_ID' : 'SHELF_TEST_DEAL_ID')}
    />
  );
}
