import { constructAnalyticsFilterEvent } from '@/analytics/payloads/filterData';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { useAppDispatch } from '@/core/store/hooks';
import {
  type FilterType,
  removeFilterAnalyticsState,
  setFilterAnalyticsState,
} from '../../state/filterAnalyticsSlice';
import type { ListLoad } from '../../state/productListSlice';
import type { Refinement } from '../../state/productRecords';
import { reloadProductList, resetFilters } from '../../state/reloadProductList';

/** What filters and sort do to a list. Nothing is ticked before the list has come back. */
export function useListChanges(productListKey: string) {
  const dispatch = useAppDispatch();
  const { addMonetateEvent } = useTrackMonetateEvent();
  const list = { productListKey, addMonetateEvent };
  return {
    /** Applies a filter, or takes away one that is selected. The address is the list as it is then. */
    toggleFilter: (filter: Refinement, filterType: FilterType, refinementUrl: string) => {
      const filterEventData = constructAnalyticsFilterEvent({ ...filter, type: filterType });
      dispatch(
        filter.selected
          ? removeFilterAnalyticsState({ filter })
          : setFilterAnalyticsState({ filter, filterType }),
      );
      return dispatch(reloadProductList({ ...list, refinementUrl, filterEventData }));
    },
    sort: (sortIndex: number) => void dispatch(reloadProductList({ ...list, sortIndex })),
    retry: ({ refinementUrl, sortIndex }: ListLoad) =>
      void dispatch(reloadProductList({ ...list, refinementUrl, sortIndex })),
    reset: () => void dispatch(resetFilters(productListKey, addMonetateEvent)),
  };
}
