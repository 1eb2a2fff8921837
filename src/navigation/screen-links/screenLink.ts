/*
 * Names the link destinations and ties them to their payloads, so that checking a link's type also
 * tells TypeScript which payload it has. Links that do nothing in the shop tab share one variant
 * without a payload, and openScreenLink stops at exactly that.
 */
import type { CategorySearch } from '@/features/search/state/searchRouting';
import type { ProductRoutes } from '../routes';

/** The destinations of links inside the app. */
export const DESTINATIONS = {
  PRODUCT_DETAILS: 'linking/PRODUCT_DETAILS',
  CATEGORY: 'linking/CATEGORY',
  SHOP_MAIN_PAGE: 'linking/SHOP_MAIN_PAGE',
  SHOP_TAB_CATEGORY: 'linking/HOME_TAB/category_change',
  NONE: 'linking/NONE',
  ACCOUNT_TAB_PROFILE: 'linking/ACCOUNT_TAB/profile',
  ACCOUNT_TAB_TRACK_ORDER: 'linking/ACCOUNT_TAB/track_order',
  START_SHOPPING: 'linking/SHOP_PAGE_REGISTRATION',
  SHELF_SCREEN: 'linking/SHELF_SCREEN',
  VEHICLE_TAB: 'linking/VEHICLE_TAB',
  CART_START_SHOPPING: 'linking/CART_START_SHOPPING',
  EMPTY: '',
} as const;

type Destinations = typeof DESTINATIONS;

/** A link for the shop tab. Only the first four destinations do something there. */
export type ScreenLink =
  | { type: Destinations['SHOP_TAB_CATEGORY']; payload: { selectedCategoryId: string } }
  | { type: Destinations['CATEGORY']; payload: CategorySearch['payload'] }
  | { type: Destinations['SHELF_SCREEN']; payload: ProductRoutes['Shelf'] }
  | { type: Destinations['PRODUCT_DETAILS']; payload: ProductRoutes['ProductDetails'] }
  | {
      /**
       * Taken from DESTINATIONS by exclusion, so a new destination lands here, without a payload,
       * until it gets a variant of its own.
       */
      type?: Exclude<
        Destinations[keyof Destinations],
        Destinations['SHOP_TAB_CATEGORY' | 'CATEGORY' | 'SHELF_SCREEN' | 'PRODUCT_DETAILS']
      >;
      payload?: undefined;
    };
