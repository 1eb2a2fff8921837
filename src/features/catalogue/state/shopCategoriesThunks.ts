import type { ServiceCall } from '@/analytics/events/appEvents';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { ANALYTICS_NAME_SERVICE_CALL_EVENT, FETCH_SHOP_CATEGORIES } from '@/core/constants';
import { numberAnswers } from '@/core/numberRuns';
import { addError, removeErrors } from '@/core/store/errors';
import type { AppThunk } from '@/core/store/store';
import { fetchShopCategories } from '../api/shopCategoriesApi';
import { getShopCategories, type ShopCategoriesState } from './shopCategoriesSlice';

const track = (call: Omit<ServiceCall, 'name'>) =>
  trackEvent(ANALYTICS_NAME_SERVICE_CALL_EVENT, { name: 'shop_categories', ...call });

const ask = numberAnswers();

/** Reads the shop's first level. A failure leaves an error for the home screen, and what was there stays. */
export const fetchCategories = (): AppThunk<Promise<ShopCategoriesState | true>> => async (dispatch) => {
  const request = ask();
  dispatch(removeErrors([FETCH_SHOP_CATEGORIES]));
  track({ status: 'started' });
  try {
    const response = await fetchShopCategories();
    track({ status: 'successful', response });
    // They may come from the other service, whose ids this one doesn't know.
    if (request.isOvertaken()) return response;
    request.countAnswer();
    dispatch(getShopCategories(response));
    return response;
  } catch (error) {
    const { code = null, message = null } = (error ?? {}) as { code?: unknown; message?: string };
    track({ status: 'failure', response: { code, message } });
    dispatch(
      addError({ id: FETCH_SHOP_CATEGORIES, message: 'There was a problem fetching shop categories' }),
    );
    return true;
  }
};
