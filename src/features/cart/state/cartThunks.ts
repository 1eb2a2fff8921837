import { getCartBenefitsEnabled } from '@/core/configuration/globalConfig';
import { LOADING_TAGS } from '@/core/constants';
import { getLoadingSelector, whileLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { getCartItems } from '../api/getCartItems';
import { getRewardsEligibility } from '../api/getRewardsEligibility';
import { removeItem } from '../api/lineApi';
import type { CartItem } from './cartRecords';
import { setRewardsEligibility } from './cartSlice';
import { changeLine, flushLineChanges, cancelLineChange } from './lineChanges';
import { removeItemFromPersistentCart } from './persistentCart';

export const checkRewardsEligibility = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getCartBenefitsEnabled(getState())) return;
  // After a failure the old value is cleared, because it may belong to another cart.
  dispatch(setRewardsEligibility(await getRewardsEligibility()));
};

/**
 * Reads the cart under the loading overlay, and the rewards in the background. While the cart screen is loading, only a
 * forced refresh runs. With `force` set to false, nothing runs.
 */
export const refreshCartThunk =
  (force?: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isBusy = getLoadingSelector(getState(), LOADING_TAGS.CART_SCREEN);
    if (force === false || (isBusy && !force)) return;
    void dispatch(checkRewardsEligibility());
    await whileLoading(LOADING_TAGS.CART_SCREEN, getCartItems);
  };

/** Removes a line from the cart. Resolves to an error text when that fails. */
export const removeItemFromCart =
  ({ cartItem }: { cartItem: CartItem }): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const { skuNumber, commerceId, selectedMethod } = cartItem;
    // A pending quantity would be rejected after the line is gone.
    cancelLineChange(skuNumber);
    await flushLineChanges();
    return changeLine(skuNumber, () =>
      whileLoading(LOADING_TAGS.CART_SCREEN, async () => {
        const failure = await removeItem(commerceId, selectedMethod?.groupTypeId ?? 0);
        if (failure) return failure;
        await dispatch(refreshCartThunk(true));
        void removeItemFromPersistentCart(skuNumber);
        return undefined;
      }),
    );
  };
