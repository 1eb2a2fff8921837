import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import type { AppThunk } from '@/core/store/store';
import { ALL_RESULTS, fetchSearchProducts } from '@/features/search/state/searchThunks';
import { withoutFilters } from '../api/refinementUrl';
import { getProductListData } from './productListSlice';
import { fetchShelfProducts } from './fetchShelfProducts';
import type { FilterEventData } from './trackProductListAnalytics';

interface ListChange {
  productListKey: string;
  /** What isn't given stays as it was. */
  refinementUrl?: string;
  sortIndex?: number;
  filterEventData?: FilterEventData;
  addMonetateEvent: AddMonetateEvent;
}

/** Loads a list from its first page in another way, be it a shelf or what a search has found. */
export const reloadProductList =
  ({ productListKey, ...change }: ListChange): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      getProductListData(productListKey)(getState()).isSearchResults
        ? fetchSearchProducts({ searchTerm: productListKey, ...change })
        : fetchShelfProducts({ productListKey, ...change }),
    );

/** Shows the whole list again, in its usual order. */
export const resetFilters =
  (productListKey: string, addMonetateEvent: AddMonetateEvent): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const list = getProductListData(productListKey)(getState());
    if (!list.results) return;
    // A link or a search may have opened the shelf with filters.
    const refinementUrl = list.isSearchResults ? ALL_RESULTS : withoutFilters(productListKey);
    await dispatch(reloadProductList({ productListKey, refinementUrl, sortIndex: 0, addMonetateEvent }));
  };
