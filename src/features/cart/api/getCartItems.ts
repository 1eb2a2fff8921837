import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { CART_ERROR, GENERIC_ERROR_MESSAGE, SOMETHING_WENT_WRONG } from '@/core/constants';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import { retryOnce } from '@/core/http/retryOnce';
import { latestAnswerOnly } from '@/core/latestOnly';
import { guardCustomer } from '@/core/session/guardCustomer';
import { addError, removeErrors } from '@/core/store/errors';
import { dispatch, getState } from '@/core/store/storeAccess';
import { showAlert } from '@/platform/alert';
import type { FullCartData } from '../state/cartRecords';
import { updateCartObject } from '../state/cartSlice';
import { mapGetCartItemsResponse } from './cartMappers';
import { isCartStale, markCartFresh, readCart } from './cartRequests';
import type { CartAvailabilityReply, OrderDetailsReply } from './wire';

const startCartRead = latestAnswerOnly();

const requestCart = () =>
  Promise.all([
    getRequest<OrderDetailsReply>(URLBuilderRA.getOrderDetails()),
    getRequest<CartAvailabilityReply>(URLBuilderRA.getDeliveryInfo()),
  ]);

/**
 * Reads the whole cart into the store. After a failure the store keeps the old cart, and the cart screen shows an
 * error.
 */
export async function getCartItems(): Promise<FullCartData | null | { failed: true }> {
  const request = startCartRead();
  const customer = guardCustomer();
  try {
    const cart = mapGetCartItemsResponse(...(await readCart(() => retryOnce(requestCart))));
    if (!request.acceptAnswer()) return cart?.fullCartData ?? null;
    markCartFresh();
    dispatch(removeErrors([CART_ERROR]));
    dispatch(
      updateCartObject({
        fullCartData: cart?.fullCartData ?? null,
        cartCount: cart?.fullCartData.count ?? 0,
        cart: cart?.skuMappings,
      }),
    );
    return cart?.fullCartData ?? null;
  } catch (error) {
    if (!customer.hasChanged()) {
      notifyAboutError(error);
      dispatch(addError({ id: CART_ERROR, message: GENERIC_ERROR_MESSAGE }));
    }
    return { failed: true };
  }
}

const hasReadCart = () => {
  const { fullCartData, cartCount } = getState().cart;
  return !!fullCartData || cartCount === 0;
};

/**
 * Call this before a change, because a change sends the new total of a line. Reads the cart if it isn't loaded, if it
 * is stale, or with `mustRefresh`. After a failure, shows an alert and resolves to false.
 */
export async function ensureCartIsLoaded(mustRefresh = false): Promise<boolean> {
  if (!mustRefresh && hasReadCart() && !isCartStale()) return true;
  const customer = guardCustomer();
  const cart = await getCartItems();
  if (!cart || !('failed' in cart)) return true;
  if (!customer.hasChanged()) showAlert('Error', SOMETHING_WENT_WRONG);
  return false;
}
