import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { getCurrentScreen, type ScreenInfo } from '@/analytics/reporting/screenState';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import type { AppThunk } from '@/core/store/store';
import { removeAllFilters } from '../api/refinementUrl';
import { setAllFilterAnalyticsState } from './filterAnalyticsSlice';
import { guardListLoad, startListLoad } from './listLoads';
import {
  appendProductListRes,
  getProductListData,
  type ListLoad,
  type ProductListState,
  setProductListRes,
  setProductListState,
} from './productListSlice';
import type { ProductListResults } from './productRecords';
import { fetchSkuDetailsAndReviews } from './skuDetailsThunks';
import { type FilterEventData, type ListRoute, trackProductListAnalytics } from './trackProductListAnalytics';

/** Missing values stay as they are in the list: path, filters and sort order. */
export interface ProductListLoad extends Partial<ListLoad> {
  /** The route that shows the list, for analytics. */
  route?: ListRoute;
  filterEventData?: FilterEventData;
  addMonetateEvent: AddMonetateEvent;
  shouldTrackScreen?: boolean;
  /**
   * Removes the filters if they leave no parts for a new vehicle, because the customer chose them for the previous one.
   */
  mayDropFilters?: boolean;
}

/** Null after a failure. Undefined if the customer is redirected to another screen. */
type ReadPage = (load: ListLoad) => Promise<ProductListResults | null | undefined>;

interface ListSource {
  productListKey: string;
  /** The refinement URL of the whole list. */
  plainUrl: string;
  readPage: ReadPage;
  /** Only for a search: the screen to report. */
  searchScreen?: ScreenInfo;
}

/** Keeps a filter and a sort order that are still loading, so that quick changes add up. */
function getUrlAndSort(newLoad: Partial<ListLoad>, list: ProductListState, plainUrl: string) {
  const pending = list.loading ? list.latestLoad : undefined;
  return {
    refinementUrl: newLoad.refinementUrl || pending?.refinementUrl || list.url || plainUrl,
    sortIndex: newLoad.sortIndex ?? pending?.sortIndex ?? list.sortingIndex,
  };
}

/** Loads a page, and loads it again without filters if they leave nothing. Returns the final URL, too. */
async function readDroppingFilters(readPage: ReadPage, load: ListLoad) {
  const page = await readPage(load);
  const refinementUrl =
    page?.productList.length === 0 ? removeAllFilters(load.refinementUrl) : load.refinementUrl;
  const isUnchanged = refinementUrl === load.refinementUrl;
  return { page: isUnchanged ? page : await readPage({ ...load, refinementUrl }), refinementUrl };
}

/** Loads a page into its list. A stale answer is dropped, and a failure leaves the list unchanged. Never rejects. */
export const loadProductList =
  (
    { productListKey, plainUrl, readPage, searchScreen }: ListSource,
    { pageNumber = 1, shouldTrackScreen = true, addMonetateEvent, ...options }: ProductListLoad,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const list = getProductListData(productListKey)(getState());
    const load = { ...getUrlAndSort(options, list, plainUrl), pageNumber };
    const isFirstPage = pageNumber === 1;
    const shoppingKey = getShoppingKey(getState());
    const screenBefore = getCurrentScreen();
    const isCurrent = isFirstPage ? startListLoad(productListKey, load) : guardListLoad(productListKey);
    const finishLoad = (newState: ProductListState) =>
      dispatch(setProductListState({ productListKey, newState: { loading: false, ...newState } }));

    const { page, refinementUrl: apiUrl } = options.mayDropFilters
      ? await readDroppingFilters(readPage, load)
      : { page: await readPage(load), refinementUrl: load.refinementUrl };
    if (!isCurrent() || page === undefined) return;
    if (!page) {
      finishLoad({ error: true, failedLoad: load });
      return;
    }
    const isSearchResults = !!searchScreen;
    const results = { productListKey, apiRes: page, apiUrl, sortingIndex: load.sortIndex, isSearchResults };
    dispatch(isFirstPage ? setProductListRes({ ...results, shoppingKey }) : appendProductListRes(results));
    finishLoad({ error: false, failedLoad: undefined });
    // Analytics must know the remaining filters.
    if (apiUrl !== load.refinementUrl)
      dispatch(setAllFilterAnalyticsState({ filters: page.selectedFilters }));

    if (isFirstPage) {
      const productList = await dispatch(fetchSkuDetailsAndReviews(page.productList, productListKey, 1));
      // If the customer has opened another screen meanwhile, that one reports itself.
      if (productList && shouldTrackScreen && getCurrentScreen() === screenBefore)
        trackProductListAnalytics({
          ...options,
          addMonetateEvent,
          screen: searchScreen,
          productListData: { ...page, productList },
          sortingIndex: load.sortIndex,
        });
    }
    const productThumbnailView = page.productList.map(({ skuNumber }) => skuNumber);
    if (productThumbnailView.length > 0) addMonetateEvent({ productThumbnailView }, true);
    // A search without results is also a page view.
    else if (searchScreen) addMonetateEvent({ pageView: searchScreen.name }, true);
  };
