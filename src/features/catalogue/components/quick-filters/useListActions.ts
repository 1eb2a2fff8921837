/*
 * Binds sorting, retrying and resetting to one list and its event tracker. Each action only
 * dispatches and returns nothing, so a caller can't wait for the reload.
 */
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { useAppDispatch } from '@/core/store/hooks';
import type { ListLoad } from '../../state/productListSlice';
import { reloadProductList, resetFilters } from '../../state/reloadProductList';

/** The actions that reload a list, except for presses on filters. */
export function useListActions(productListKey: string) {
  const dispatch = useAppDispatch();
  const { addMonetateEvent } = useTrackMonetateEvent();
  const list = { productListKey, addMonetateEvent };
  return {
    sort: (sortIndex: number) => void dispatch(reloadProductList({ ...list, sortIndex })),
    // Takes both the URL and the sort index from the given load, so that the same request is
    // repeated.
    retry: ({ refinementUrl, sortIndex }: ListLoad) =>
      void dispatch(reloadProductList({ ...list, refinementUrl, sortIndex })),
    reset: () => void dispatch(resetFilters(productListKey, addMonetateEvent)),
  };
}
