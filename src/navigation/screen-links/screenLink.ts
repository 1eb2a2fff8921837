import type { ShopCategory } from '@/features/catalogue/state/shopCategoriesSlice';
import type { SearchCategory } from '@/features/search/state/searchRecords';
import type { ProductRoutes } from '../routes';
import type { DESTINATIONS } from './destinations';

type Destinations = typeof DESTINATIONS;

export interface SearchLinkPayload {
  /** The part types that the search has found. */
  productList: SearchCategory[];
  searchText: string;
  ymme?: unknown;
  count?: number;
  recordsPerPage?: number;
  searchType?: string;
  productFindingMethod?: string;
  productFindingMethodLocation?: string;
}

interface ShelfLinkPayload {
  title: string;
  seoUrl: string;
  shopCategories?: ShopCategory[];
  searchType?: string;
  productFindingMethodLocation?: string;
  productFindingMethod?: string;
}

/** What another part of the app asks the shop tab to show. Other destinations than these do nothing there. */
export type ScreenLink =
  | { type: Destinations['SHOP_TAB_CATEGORY']; payload: { selectedCategoryId: string } }
  | { type: Destinations['CATEGORY']; payload: SearchLinkPayload }
  | { type: Destinations['SHELF_SCREEN']; payload: ShelfLinkPayload }
  | { type: Destinations['PRODUCT_DETAILS']; payload: ProductRoutes['ProductDetails'] }
  | {
      type?: Exclude<
        Destinations[keyof Destinations],
        Destinations['SHOP_TAB_CATEGORY' | 'CATEGORY' | 'SHELF_SCREEN' | 'PRODUCT_DETAILS']
      >;
      payload?: undefined;
    };
