import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import { getStoreDetails } from '@/features/stores/api/storeApi';
import { useOnReturn } from '@/navigation/useOnReturn';
import type { OrderDetails } from '../../state/orderRecords';

/** The store where an order is picked up or was bought. */
export function useOrderStore({ orderType, storeNumber }: OrderDetails) {
  const isFromStore = orderType !== OrderCategory.SHIP_TO_HOME && !!storeNumber;
  const { data, loading, refetch } = useFetch({
    queryFn: async () => (await getStoreDetails(storeNumber)).storeDetails,
    watch: storeNumber,
    enabled: isFromStore,
  });
  // The store may have opened or closed meanwhile.
  useOnReturn(() => {
    if (isFromStore) void refetch();
  });
  return { store: data, isStoreLoading: loading && !data };
}
