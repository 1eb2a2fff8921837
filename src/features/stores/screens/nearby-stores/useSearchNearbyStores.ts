import { useEffect, useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { getErrorText } from '@/core/http/serviceErrors';
import { fetchSisterStores } from '../../api/storeApi';
import type { StoreRecord } from '../../state/storeRecords';

interface Answer {
  /** What was asked. */
  key: string;
  stores: StoreRecord[];
  errorText?: string;
}

/** The stores around the customer's own that have an item; asked for anew when the store or the item changes. */
export function useSearchNearbyStores(storeNumber = '', skuId = '') {
  const [answer, setAnswer] = useState<Answer>();
  const [attempt, setAttempt] = useState(0);
  const key = [storeNumber, skuId, attempt].join();
  const isPossible = !!storeNumber && !!skuId;

  useEffect(() => {
    if (!isPossible) return undefined;
    let isCurrent = true;
    const search = async () => {
      const found = await fetchSisterStores({ storeNumber, skuId }).then(
        (stores) => ({ stores }),
        (error: unknown) => {
          notifyAboutError(error);
          return { stores: [], errorText: getErrorText(error) };
        },
      );
      if (isCurrent) setAnswer({ key, ...found });
    };
    void search();
    return () => {
      isCurrent = false;
    };
  }, [key, isPossible, storeNumber, skuId]);

  return {
    nearbyStores: answer?.stores ?? [],
    isFetching: isPossible && answer?.key !== key,
    errorText: answer?.errorText,
    retry: () => setAttempt(attempt + 1),
  };
}
