import { getCartBenefitsEnabled } from '@/core/configuration/globalConfig';
import { LOADING_TAGS } from '@/core/constants';
import { getLoadingSelector, whileLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { getCartItems, getRewardsEligibility } from '@/features/cart/api/cartApi';
import { setRewardsEligibility } from './cartSlice';

export const checkRewardsEligibility = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getCartBenefitsEnabled(getState())) return;
  const eligibility = await getRewardsEligibility();
  if (eligibility) dispatch(setRewardsEligibility(eligibility));
};

/**
 * Reads the cart and what it earns, under the cart's cover. While that is up for something else, only a forced refresh
 * runs; with `false` none does.
 */
export const refreshCartThunk =
  (force?: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isBusy = getLoadingSelector(getState(), LOADING_TAGS.CART_SCREEN);
    if (force === false || (isBusy && !force)) return;
    await whileLoading(LOADING_TAGS.CART_SCREEN, async () => {
      const cart = await getCartItems();
      if (cart && !('failed' in cart)) await dispatch(checkRewardsEligibility());
    });
  };
