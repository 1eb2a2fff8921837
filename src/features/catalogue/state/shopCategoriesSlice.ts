import { FETCH_SHOP_CATEGORIES } from '@/core/constants';

export interface ShopCategory {
  id: string;
  label: string;
  /** The path of the shelf, or the parameter for loading the next level. */
  seoUrl: string;
  topNavServletPath: string;
  /** The type of screen that a press opens. */
  screenType: 'top' | 'category' | 'shelf';
}

export interface PopularCategory {
  label: string;
  seoUrl: string;
  displayName: string;
}

export interface ShopCategoriesState {
  allCategories: ShopCategory[] | null;
  popularCategories: PopularCategory[] | null;
}

export const initialState: ShopCategoriesState = { allCategories: null, popularCategories: null };

export const getShopCategories = (payload: ShopCategoriesState) =>
  ({ type: FETCH_SHOP_CATEGORIES, payload }) as const;

export function shopCategoriesReducer(
  state = initialState,
  action: ReturnType<typeof getShopCategories>,
): ShopCategoriesState {
  return action.type === FETCH_SHOP_CATEGORIES ? action.payload : state;
}
