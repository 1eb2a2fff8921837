import { useAppSelector } from '@/core/store/hooks';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { useListActions } from '../../components/quick-filters/useListActions';
import { getProductListData } from '../../state/productListSlice';

/** Shows that the list couldn't be loaded, so a press on a filter has had no effect. */
export function FilterFailure({ productListKey }: { productListKey: string }) {
  const { failedLoad } = useAppSelector(getProductListData(productListKey));
  const { retry } = useListActions(productListKey);
  if (failedLoad?.pageNumber !== 1) return null;
  return <ListFailure text="We couldn't update this list." onRetry={() => retry(failedLoad)} />;
}
