import { getVisualCategoriesEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { getProductListData } from '../../state/productListSlice';

const MOST_PARTS = 'vehicle-specific products';

/** Part types narrow a list that isn't narrowed yet: one for the vehicle alone still counts as such. */
export const useShouldShowVisualCategories = (productListKey: string): boolean =>
  useAppSelector((state) => {
    const { visualCategories = [], selectedFilters = [] } =
      getProductListData(productListKey)(state).results ?? {};
    const [filter, ...others] = selectedFilters;
    const isWhole = !filter || (others.length === 0 && filter.filterId.toLowerCase() === MOST_PARTS);
    return !!getVisualCategoriesEnabled(state) && visualCategories.length > 1 && isWhole;
  });
