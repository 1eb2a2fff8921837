import { useAppSelector } from '@/core/store/hooks';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { useListChanges } from '../../components/quick-filters/useListChanges';
import { getProductListData } from '../../state/productListSlice';

/** Says that a tap has changed nothing, because the list didn't come back. */
export function FilterFailure({ productListKey }: { productListKey: string }) {
  const { failedLoad } = useAppSelector(getProductListData(productListKey));
  const { retry } = useListChanges(productListKey);
  if (failedLoad?.pageNumber !== 1) return null;
  return <ListFailure text="We couldn't update this list." onRetry={() => retry(failedLoad)} />;
}
