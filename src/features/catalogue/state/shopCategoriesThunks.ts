import { reportServiceCall } from '@/analytics/reporting/serviceCalls';
import { FETCH_SHOP_CATEGORIES } from '@/core/constants';
import { latestAnswerOnly } from '@/core/latestOnly';
import { addError, removeErrors } from '@/core/store/errors';
import type { AppThunk } from '@/core/store/store';
import { fetchShopCategories } from '../api/shopCategoriesApi';
import { getShopCategories, type ShopCategoriesState } from './shopCategoriesSlice';

const startRequest = latestAnswerOnly();

/** Loads the first level of the shop. After a failure, the old categories stay and the home screen shows an error. */
export const fetchCategories = (): AppThunk<Promise<ShopCategoriesState | true>> => async (dispatch) => {
  const request = startRequest();
  dispatch(removeErrors([FETCH_SHOP_CATEGORIES]));
  try {
    const categories = await reportServiceCall('shop_categories', fetchShopCategories);
    // A late answer may come from the other service, whose ids don't work with the current one.
    if (!request.acceptAnswer()) return categories;
    dispatch(getShopCategories(categories));
    return categories;
  } catch {
    dispatch(
      addError({ id: FETCH_SHOP_CATEGORIES, message: 'There was a problem fetching shop categories' }),
    );
    return true;
  }
};
