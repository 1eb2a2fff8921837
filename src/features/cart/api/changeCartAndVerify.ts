import { getErrorStatus, isRejection } from '@/core/http/serviceErrors';
import { guardCustomer } from '@/core/session/guardCustomer';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { tellOfNewVehicle } from '@/features/garage/state/tellOfNewVehicle';
import { changeCart } from './cartRequests';
import { getCartItems } from './getCartItems';

/**
 * Sends a change of the cart. Where the answer is lost, the cart itself tells whether the change was made: only if it
 * wasn't does this fail. The store then holds the cart as it is.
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
      // The line may have been taken out elsewhere, or a store chosen that hasn't got the part.
      if (getErrorStatus(error) === 404) void getCartItems();
      else void tellOfNewVehicle(fetchUserHeaderDetailsData());
      throw error;
    }
    const cart = await getCartItems();
    if ((cart && 'failed' in cart) || !isMade()) throw error;
  }
}
