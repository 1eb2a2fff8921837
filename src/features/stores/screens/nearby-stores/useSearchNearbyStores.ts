import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { getErrorText } from '@/core/http/serviceErrors';
import { fetchSisterStores } from '../../api/storeApi';

/** Loads the nearby stores that have an item, and loads them again when the preferred store or the item changes. */
export function useSearchNearbyStores(storeNumber = '', skuId = '') {
  const { data, isFetching, error, refetch } = useQuery({
    queryKey: ['nearby-stores', storeNumber, skuId],
    queryFn: () =>
      fetchSisterStores({ storeNumber, skuId }).catch((failure: unknown) => {
        notifyAboutError(failure);
        throw failure;
      }),
    enabled: !!storeNumber && !!skuId,
    placeholderData: keepPreviousData,
    gcTime: 0,
    retry: false,
  });
  return {
    nearbyStores: data ?? [],
    isFetching,
    errorText: error ? getErrorText(error) : undefined,
    retry: () => void refetch(),
  };
}
