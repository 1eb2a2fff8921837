import { getErrorStatus, isRejection } from '@/core/http/serviceErrors';
import { guardCustomer } from '@/core/session/guardCustomer';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { showVehicleChange } from '@/features/garage/state/showVehicleChange';
import { changeCart } from './cartRequests';
import { getCartItems } from './getCartItems';

/**
 * Sends a change of the cart. When the answer is lost, the cart is read to see whether the change was made, and this
 * only rejects if it was not.
 */
export async function changeCartAndVerify(
  request: () => Promise<unknown>,
  isMade: () => boolean,
): Promise<void> {
  const customer = guardCustomer();
  try {
    await changeCart(request);
  } catch (error) {
    if (customer.hasChanged()) throw error;
    if (isRejection(error)) {
      // Another phone may have removed the line, or chosen a store that doesn't have the part.
      if (getErrorStatus(error) === 404) void getCartItems();
      else void showVehicleChange(fetchUserHeaderDetailsData());
      throw error;
    }
    const cart = await getCartItems();
    if ((cart && 'failed' in cart) || !isMade()) throw error;
  }
}
