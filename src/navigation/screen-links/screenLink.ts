import type { CategorySearch } from '@/features/search/state/searchRouting';
import type { ProductRoutes } from '../routes';
import type { DESTINATIONS } from './destinations';

type Destinations = typeof DESTINATIONS;

/** What another part of the app asks the shop tab to show. Other destinations than these do nothing there. */
export type ScreenLink =
  | { type: Destinations['SHOP_TAB_CATEGORY']; payload: { selectedCategoryId: string } }
  | { type: Destinations['CATEGORY']; payload: CategorySearch['payload'] }
  | { type: Destinations['SHELF_SCREEN']; payload: ProductRoutes['Shelf'] }
  | { type: Destinations['PRODUCT_DETAILS']; payload: ProductRoutes['ProductDetails'] }
  | {
      type?: Exclude<
        Destinations[keyof Destinations],
        Destinations['SHOP_TAB_CATEGORY' | 'CATEGORY' | 'SHELF_SCREEN' | 'PRODUCT_DETAILS']
      >;
      payload?: undefined;
    };
