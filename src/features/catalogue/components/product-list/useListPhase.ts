import { LOADING_TAGS } from '@/core/constants';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { getProductListData } from '../../state/productListSlice';

/** Determines what a list shows. Parts for another vehicle or store never show. */
export function useListPhase(productListKey: string, isLoadingProductList: boolean) {
  const isChanging = useIsLoading(LOADING_TAGS.GLOBAL_PROFILE_UPDATE);
  const shoppingKey = useAppSelector(getShoppingKey);
  const { results, failedLoad, shoppingKey: loadedFor } = useAppSelector(getProductListData(productListKey));
  const isForOther = loadedFor !== undefined && loadedFor !== shoppingKey;
  const isEmpty = !results?.productList?.length;
  if (isChanging || isLoadingProductList) return 'loading';
  if (failedLoad && (isEmpty || isForOther)) return 'failed';
  if (!results || isForOther) return 'loading';
  return isEmpty ? 'empty' : 'list';
}
