import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { dispatch, getState } from '@/core/store/storeAccess';
import {
  getProductListData,
  type ListLoad,
  REMOVE_PRODUCT_LIST_STATE,
  setProductListState,
} from './productListSlice';

/** False once the answer is no longer wanted: what it would show isn't what the customer asked for last. */
export type IsWanted = () => boolean;

/** One for each screen: the same list may lie beneath. */
const openKeys: string[] = [];

/** Begins to show a list on one more screen. What this returns ends that: with its last screen the list goes. */
export function openList(productListKey: string): () => void {
  openKeys.push(productListKey);
  return () => {
    openKeys.splice(openKeys.indexOf(productListKey), 1);
    if (!openKeys.includes(productListKey))
      dispatch({ type: REMOVE_PRODUCT_LIST_STATE, payload: { productListKey } });
  };
}

/**
 * Belongs to the newest load of the list's first page, for the vehicle and the store of this moment, and to what is missing
 * below the list now. A list that is gone wants nothing more.
 */
export function followListLoad(productListKey: string): IsWanted {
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

/** Begins with the first page anew, and shows the list as loading. */
export function startListLoad(productListKey: string, latestLoad: ListLoad): IsWanted {
  const newState = { loading: true, error: false, failedLoad: undefined, latestLoad };
  dispatch(setProductListState({ productListKey, newState }));
  return followListLoad(productListKey);
}
