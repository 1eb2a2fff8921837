import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import type { AppThunk } from '@/core/store/store';
import { ALL_RESULTS, fetchSearchProducts } from '@/features/search/state/searchThunks';
import { removeAllFilters } from '../api/refinementUrl';
import { getProductListData } from './productListSlice';
import { fetchShelfProducts } from './fetchShelfProducts';
import type { FilterEventData } from './trackProductListAnalytics';

interface ListChange {
  productListKey: string;
  /** Missing values stay as they are in the list. */
  refinementUrl?: string;
  sortIndex?: number;
  filterEventData?: FilterEventData;
  addMonetateEvent: AddMonetateEvent;
}

/** Reloads a shelf or search results from the first page, with other filters or another order. */
export const reloadProductList =
  ({ productListKey, ...change }: ListChange): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      getProductListData(productListKey)(getState()).isSearchResults
        ? fetchSearchProducts({ searchTerm: productListKey, ...change })
        : fetchShelfProducts({ productListKey, ...change }),
    );

/** Removes all filters and restores the default order. */
export const resetFilters =
  (productListKey: string, addMonetateEvent: AddMonetateEvent): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const list = getProductListData(productListKey)(getState());
    if (!list.results) return;
    // The key is the URL that opened the shelf, and it may contain filters, for example from a link.
    const refinementUrl = list.isSearchResults ? ALL_RESULTS : removeAllFilters(productListKey);
    await dispatch(reloadProductList({ productListKey, refinementUrl, sortIndex: 0, addMonetateEvent }));
  };
