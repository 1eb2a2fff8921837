import { dispatch, getState } from '@/core/store/storeAccess';
import { getAllLines } from '@/features/cart/state/cartRecords';
import { moveToSaveForLater } from '@/features/cart/state/saveForLaterThunks';
import { showAlert } from '@/platform/alert';

/** Saves the line of the cart for which a guest was asked to sign in. */
export async function saveItemAfterLogin(skuNumber?: string): Promise<void> {
  if (!skuNumber) return;
  const line = getAllLines(getState().cart.fullCartData).find((item) => item.skuNumber === skuNumber);
  const failure = line && (await dispatch(moveToSaveForLater(line)));
  if (failure) showAlert('Kestrova', failure);
}
