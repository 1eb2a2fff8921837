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
 * Adds prices, availability and ratings to a page that already shows. Resolves to undefined after a failure, or if the
 * list has changed meanwhile.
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

/** Loads the prices of the first page again after a failure. */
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

/** Reloads price and stock of a part after the cart has rejected it. The old values show until then. */
export const refreshOffer =
  (skuNumber: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const [details] = await fetchSkuDetails(skuNumber).catch(() => []);
    if (details) dispatch(updateProduct({ skuNumber, ...mapOffer(details) }));
  };
