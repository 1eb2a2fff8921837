import type { AppThunk } from '@/core/store/store';
import { addSkuDetails, fetchSkuDetails, mapOffer } from '../api/skuDetails';
import {
  getProductListData,
  PRODUCTS_BATCH_COUNT,
  setProductListState,
  setProductsByPageNumber,
  updateProduct,
} from './productListSlice';
import type { Product } from './productRecords';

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
      const page = await addSkuDetails(products);
      if (!isStillShown()) return undefined;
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

/** Asks anew for price and stock of a part that was refused. What is shown stays until then. */
export const refreshOffer =
  (skuNumber: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const [details] = await fetchSkuDetails(skuNumber).catch(() => []);
    if (details) dispatch(updateProduct({ skuNumber, ...mapOffer(details) }));
  };
