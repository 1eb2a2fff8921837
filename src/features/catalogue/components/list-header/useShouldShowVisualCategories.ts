import { getVisualCategoriesEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { getProductListData } from '../../state/productListSlice';

const VEHICLE_SPECIFIC_FILTER = 'vehicle-specific products';

/** Visual categories show only while the list has no filters. The filter for vehicle-specific parts doesn't count. */
export const useShouldShowVisualCategories = (productListKey: string): boolean =>
  useAppSelector((state) => {
    const { visualCategories = [], selectedFilters = [] } =
      getProductListData(productListKey)(state).results ?? {};
    const [filter, ...others] = selectedFilters;
    const hasNoFilters =
      !filter || (others.length === 0 && filter.filterId.toLowerCase() === VEHICLE_SPECIFIC_FILTER);
    return !!getVisualCategoriesEnabled(state) && visualCategories.length > 1 && hasNoFilters;
  });
