import { LOADING_TAGS } from '@/core/constants';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { getProductListData } from '../../state/productListSlice';

export interface ListProgress {
  productListKey: string;
  /** How many products there are to show. */
  count: number;
  isLoadingProductList: boolean;
  isLoadingNextProductBatch: boolean;
}

/** What a list has to show: parts for another vehicle or store are never among it. */
export function useListPhase({ productListKey, count, ...loading }: ListProgress) {
  const isChanging = useIsLoading(LOADING_TAGS.GLOBAL_PROFILE_UPDATE);
  const shoppingKey = useAppSelector(getShoppingKey);
  const { results, failedLoad, shoppingKey: loadedFor } = useAppSelector(getProductListData(productListKey));
  const isForOther = loadedFor !== undefined && loadedFor !== shoppingKey;
  if (isChanging || (loading.isLoadingProductList && !loading.isLoadingNextProductBatch)) return 'loading';
  if (failedLoad && (count === 0 || isForOther)) return 'failed';
  if (!results || isForOther) return 'loading';
  return count > 0 ? 'list' : 'empty';
}
