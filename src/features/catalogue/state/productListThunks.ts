import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import type { AppThunk } from '@/core/store/store';
import { fetchShelfItems, type ShelfItemsRequest } from '../api/catalogueApi';
import { withoutFilters } from '../api/refinementUrl';
import { getSkusAndReviews, mapSkuDetailsToProductList } from '../api/skuDetails';
import { followListLoad, startListLoad } from './listLoads';
import {
  appendProductListRes,
  getProductListData,
  type ListLoad,
  PRODUCTS_BATCH_COUNT,
  type ProductListState,
  setProductListRes,
  setProductListState,
  setProductsByPageNumber,
} from './productListSlice';
import type { Product, ProductListResults } from './productRecords';
import { type FilterEventData, type ListRoute, trackProductListAnalytics } from './trackProductListAnalytics';

/**
 * Puts prices, availability and ratings into a page that is shown already. Gives the page with them, or nothing when it
 * failed or when the list shows something else by now.
 */
export const fetchSkuDetailsAndReviews =
  (
    products: readonly Product[],
    productListKey: string,
    pageNumber: number,
  ): AppThunk<Promise<Product[] | undefined>> =>
  async (dispatch, getState) => {
    if (products.length === 0) return [];
    const first = (pageNumber - 1) * PRODUCTS_BATCH_COUNT;
    const isStillShown = () => {
      const { productList = [] } = getProductListData(productListKey)(getState()).results ?? {};
      return products.every((product, i) => productList[first + i] === product);
    };
    const show = (page: Product[]) =>
      dispatch(setProductsByPageNumber({ productListKey, pageNumber, products: page }));
    try {
      const { skuDetails, productRatings } = await getSkusAndReviews(products);
      if (!isStillShown()) return undefined;
      const page = mapSkuDetailsToProductList(skuDetails, productRatings, products);
      show(page);
      return page;
    } catch {
      if (!isStillShown()) return undefined;
      show(products.map((product) => ({ ...product, loadingSkuDetails: false, hasNoSkuDetails: true })));
      dispatch(setProductListState({ productListKey, newState: { error: true } }));
      return undefined;
    }
  };

/** Asks once more for the prices of a first page that has come without them. */
export const retrySkuDetails =
  (productListKey: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { productList = [] } = getProductListData(productListKey)(getState()).results ?? {};
    const products = productList
      .slice(0, PRODUCTS_BATCH_COUNT)
      .map((product) => ({ ...product, loadingSkuDetails: true, hasNoSkuDetails: false }));
    dispatch(setProductsByPageNumber({ productListKey, pageNumber: 1, products }));
    dispatch(setProductListState({ productListKey, newState: { error: false } }));
    await dispatch(fetchSkuDetailsAndReviews(products, productListKey, 1));
  };

interface ShelfLoad extends Partial<ListLoad> {
  productListKey: string;
  /** The route that shows the list, for the report of its view. */
  route?: ListRoute;
  filterEventData?: FilterEventData;
  addMonetateEvent: AddMonetateEvent;
  shouldTrackScreen?: boolean;
  /** Filters that leave nothing for another vehicle are given up: nobody has chosen them for it. */
  mayDropFilters?: boolean;
}

/** The page, and the address that it has in the end; null after a failure. */
async function readPage(
  load: ListLoad,
  list: Pick<ShelfItemsRequest, 'productListKey' | 'pageTypeResult'>,
  mayDropFilters = false,
): Promise<{ page: ProductListResults; refinementUrl: string } | null> {
  const { refinementUrl } = load;
  const isFirst = load.pageNumber === 1;
  const page = await fetchShelfItems({ ...list, ...load, initialLoad: isFirst, fetchSkuDetails: !isFirst });
  const plainUrl = withoutFilters(refinementUrl);
  if (mayDropFilters && page?.productList.length === 0 && plainUrl !== refinementUrl)
    return readPage({ ...load, refinementUrl: plainUrl }, list);
  return page && { page, refinementUrl };
}

/**
 * Loads a page of a shelf into its list. What isn't given stays as it was: path, filters and sort. An answer that a newer
 * choice has overtaken is dropped, and one that fails leaves the list as it is. Never rejects.
 */
export const fetchShelfProducts =
  (given: ShelfLoad): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { productListKey, pageNumber = 1, addMonetateEvent, shouldTrackScreen = true } = given;
    const list = getProductListData(productListKey)(getState());
    const load: ListLoad = {
      refinementUrl: given.refinementUrl || list.url || productListKey,
      sortIndex: given.sortIndex ?? list.sortingIndex,
      pageNumber,
    };
    const isFirstPage = pageNumber === 1;
    const shoppingKey = getShoppingKey(getState());
    const screenBefore = getCurrentScreen();
    const isWanted = isFirstPage ? startListLoad(productListKey) : followListLoad(productListKey);
    const end = (newState: ProductListState) =>
      dispatch(setProductListState({ productListKey, newState: { loading: false, ...newState } }));

    const shelf = { productListKey, pageTypeResult: list.pageTypeResult };
    const answer = await readPage(load, shelf, given.mayDropFilters);
    if (!isWanted()) return;
    if (!answer) {
      end({ error: true, failedLoad: load });
      return;
    }
    const { page, refinementUrl: apiUrl } = answer;
    const results = { productListKey, apiRes: page, apiUrl, sortingIndex: load.sortIndex };
    dispatch(isFirstPage ? setProductListRes({ ...results, shoppingKey }) : appendProductListRes(results));
    end({ error: false, failedLoad: undefined });

    if (isFirstPage) {
      const productList = await dispatch(fetchSkuDetailsAndReviews(page.productList, productListKey, 1));
      // Whoever has moved on since is on another screen, which reports itself.
      if (productList && shouldTrackScreen && getCurrentScreen() === screenBefore)
        trackProductListAnalytics({
          ...given,
          productListData: { ...page, productList },
          sortingIndex: load.sortIndex,
        });
    }
    if (page.productList.length > 0)
      addMonetateEvent({ productThumbnailView: page.productList.map(({ skuNumber }) => skuNumber) }, true);
  };
