import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { dispatch, getState } from '@/core/store/storeAccess';
import {
  getProductListData,
  type ListLoad,
  REMOVE_PRODUCT_LIST_STATE,
  setProductListState,
} from './productListSlice';

/** False once the answer is stale. */
export type LoadGuard = () => boolean;

/** Has one entry for each screen that shows the list, because several may show the same one. */
const openKeys: string[] = [];

/**
 * Keeps a list in the store while a screen shows it. Call the returned function when the screen closes: the last one
 * removes the list.
 */
export function retainList(productListKey: string): () => void {
  openKeys.push(productListKey);
  return () => {
    openKeys.splice(openKeys.indexOf(productListKey), 1);
    if (!openKeys.includes(productListKey))
      dispatch({ type: REMOVE_PRODUCT_LIST_STATE, payload: { productListKey } });
  };
}

/**
 * Create a guard before a request. It stays true while there is no newer load of the first page, no other vehicle or
 * store, and no additional page. After the list is removed, it is false.
 */
export function guardListLoad(productListKey: string): LoadGuard {
  const getList = () => getProductListData(productListKey)(getState());
  const getLength = () => getList().results?.productList?.length;
  const { latestLoad } = getList();
  const length = getLength();
  const shoppingKey = getShoppingKey(getState());
  return () =>
    latestLoad !== undefined &&
    getList().latestLoad === latestLoad &&
    getLength() === length &&
    getShoppingKey(getState()) === shoppingKey;
}

/** Starts a load of the first page, and marks the list as loading. */
export function startListLoad(productListKey: string, latestLoad: ListLoad): LoadGuard {
  const newState = { loading: true, error: false, failedLoad: undefined, latestLoad };
  dispatch(setProductListState({ productListKey, newState }));
  return guardListLoad(productListKey);
}
