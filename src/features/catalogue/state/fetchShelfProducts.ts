/*
 * Loads a page of a shelf by giving `loadProductList` a reader for the shelf API. That thunk
 * chooses the URL and sort order, drops stale answers and stores the page.
 */
import type { AppThunk } from '@/core/store/store';
import { fetchShelfItems } from '../api/catalogueApi';
import { loadProductList, type ProductListLoad } from './loadProductList';
import { getProductListData } from './productListSlice';

interface ShelfLoad extends ProductListLoad {
  productListKey: string;
}

export const fetchShelfProducts =
  ({ productListKey, ...parameters }: ShelfLoad): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { pageTypeResult } = getProductListData(productListKey)(getState());
    return dispatch(
      loadProductList(
        {
          productListKey,
          plainUrl: productListKey,
          readPage: (load) => {
            const isFirst = load.pageNumber === 1;
            // For the first page, `loadProductList` fetches the prices in a second step, so only
            // later pages ask for them here.
            const page = { productListKey, pageTypeResult, initialLoad: isFirst, fetchSkuDetails: !isFirst };
            return fetchShelfItems({ ...page, ...load });
          },
        },
        parameters,
      ),
    );
  };
