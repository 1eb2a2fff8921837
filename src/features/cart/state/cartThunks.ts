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
  // Without an answer nobody knows: the last one may have been for a cart that earned more.
  dispatch(setRewardsEligibility(await getRewardsEligibility()));
};

/**
 * Reads the cart under its cover, and what it earns, for which nobody has to wait. While the cover is up for something
 * else, only a forced refresh runs; with `false` none does.
 */
export const refreshCartThunk =
  (force?: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isBusy = getLoadingSelector(getState(), LOADING_TAGS.CART_SCREEN);
    if (force === false || (isBusy && !force)) return;
    void dispatch(checkRewardsEligibility());
    await whileLoading(LOADING_TAGS.CART_SCREEN, getCartItems);
  };

/** Takes a line out of the cart. Resolves to a text when that has failed. */
export const removeItemFromCart =
  ({ cartItem }: { cartItem: CartItem }): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const { skuNumber, commerceId, selectedMethod } = cartItem;
    // A new number for a line that is gone would only be refused.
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
