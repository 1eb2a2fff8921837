import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { getCurrentScreen, type ScreenInfo } from '@/analytics/reporting/screenState';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import type { AppThunk } from '@/core/store/store';
import { withoutFilters } from '../api/refinementUrl';
import { setAllFilterAnalyticsState } from './filterAnalyticsSlice';
import { followListLoad, startListLoad } from './listLoads';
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

/** What isn't given stays as it was: path, filters and sort. */
export interface ProductListLoad extends Partial<ListLoad> {
  /** The route that shows the list, for the report of its view. */
  route?: ListRoute;
  filterEventData?: FilterEventData;
  addMonetateEvent: AddMonetateEvent;
  shouldTrackScreen?: boolean;
  /** Filters that another vehicle has no parts for are given up: nobody has chosen them for it. */
  mayDropFilters?: boolean;
}

/** Null after a failure; nothing when the customer is being led to another screen instead. */
type ReadPage = (load: ListLoad) => Promise<ProductListResults | null | undefined>;

interface ListSource {
  productListKey: string;
  /** The address of the whole list. */
  plainUrl: string;
  readPage: ReadPage;
  /** For a search: the screen that reports its view. */
  searchScreen?: ScreenInfo;
}

/** Whoever narrows a list and sorts it at once wants both. */
function getAddressAndOrder(given: Partial<ListLoad>, list: ProductListState, plainUrl: string) {
  const pending = list.loading ? list.latestLoad : undefined;
  return {
    refinementUrl: given.refinementUrl || pending?.refinementUrl || list.url || plainUrl,
    sortIndex: given.sortIndex ?? pending?.sortIndex ?? list.sortingIndex,
  };
}

/** The page, and the address that it has in the end: a list of which the filters leave nothing is read without them. */
async function readSome(readPage: ReadPage, load: ListLoad) {
  const page = await readPage(load);
  const refinementUrl =
    page?.productList.length === 0 ? withoutFilters(load.refinementUrl) : load.refinementUrl;
  const isWhole = refinementUrl === load.refinementUrl;
  return { page: isWhole ? page : await readPage({ ...load, refinementUrl }), refinementUrl };
}

/**
 * Loads a page into its list. An answer that a newer choice has overtaken is dropped, and one that fails leaves the list as
 * it is. Never rejects.
 */
export const loadProductList =
  (
    { productListKey, plainUrl, readPage, searchScreen }: ListSource,
    { pageNumber = 1, shouldTrackScreen = true, addMonetateEvent, ...given }: ProductListLoad,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const list = getProductListData(productListKey)(getState());
    const load = { ...getAddressAndOrder(given, list, plainUrl), pageNumber };
    const isFirstPage = pageNumber === 1;
    const shoppingKey = getShoppingKey(getState());
    const screenBefore = getCurrentScreen();
    const isWanted = isFirstPage ? startListLoad(productListKey, load) : followListLoad(productListKey);
    const end = (newState: ProductListState) =>
      dispatch(setProductListState({ productListKey, newState: { loading: false, ...newState } }));

    const { page, refinementUrl: apiUrl } = given.mayDropFilters
      ? await readSome(readPage, load)
      : { page: await readPage(load), refinementUrl: load.refinementUrl };
    if (!isWanted() || page === undefined) return;
    if (!page) {
      end({ error: true, failedLoad: load });
      return;
    }
    const isSearchResults = !!searchScreen;
    const results = { productListKey, apiRes: page, apiUrl, sortingIndex: load.sortIndex, isSearchResults };
    dispatch(isFirstPage ? setProductListRes({ ...results, shoppingKey }) : appendProductListRes(results));
    end({ error: false, failedLoad: undefined });
    // Reports tell of the filters that are left.
    if (apiUrl !== load.refinementUrl)
      dispatch(setAllFilterAnalyticsState({ filters: page.selectedFilters }));

    if (isFirstPage) {
      const productList = await dispatch(fetchSkuDetailsAndReviews(page.productList, productListKey, 1));
      // Whoever has moved on since is on another screen, which reports itself.
      if (productList && shouldTrackScreen && getCurrentScreen() === screenBefore)
        trackProductListAnalytics({
          ...given,
          addMonetateEvent,
          screen: searchScreen,
          productListData: { ...page, productList },
          sortingIndex: load.sortIndex,
        });
    }
    const productThumbnailView = page.productList.map(({ skuNumber }) => skuNumber);
    if (productThumbnailView.length > 0) addMonetateEvent({ productThumbnailView }, true);
    // A search that has found nothing is a view as well.
    else if (searchScreen) addMonetateEvent({ pageView: searchScreen.name }, true);
  };
