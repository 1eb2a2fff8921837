import { isAxiosError } from 'axios';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { CART_ERROR, GENERIC_ERROR_MESSAGE, SOMETHING_WENT_WRONG } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { demand } from '@/core/http/demand';
import { tryTwice } from '@/core/http/tryTwice';
import { deleteRequest, getRequest, patchRequest, postRequest } from '@/core/http/requests';
import {
  getErrorText,
  handleServiceError,
  isRefused,
  type ServiceErrorInfo,
} from '@/core/http/serviceErrors';
import { inTime } from '@/core/inTime';
import { numberAnswers } from '@/core/numberRuns';
import { followOtherPhones } from '@/core/session/pageHeader';
import { watchSession } from '@/core/session/watchSession';
import { addError, removeErrors } from '@/core/store/errors';
import { dispatch, getState } from '@/core/store/storeAccess';
import { parseGroupTypeIdToString, toShownType } from '@/features/fulfillment/state/fulfillmentTypes';
import { showAlert } from '@/platform/alert';
import { type FullCartData, getAllLines, type RewardsEligibility } from '../state/cartRecords';
import { getCartLine, updateCartObject } from '../state/cartSlice';
import { mapGetCartItemsResponse } from './cartMappers';
import { changeCart, endDoubt, isCartInDoubt, readCart } from './cartTurns';
import { followPickupStore } from './followPickupStore';
import type { CartAvailabilityReply, LineError, OrderDetailsReply, VerificationReply } from './wire';

const askForCart = numberAnswers();

const requestCart = () =>
  Promise.all([
    getRequest<OrderDetailsReply>(URLBuilderRA.getOrderDetails()),
    getRequest<CartAvailabilityReply>(URLBuilderRA.getDeliveryInfo()),
  ]);

/** Reads the whole cart into the store. After a failure the store keeps what it had, and the cart's screen says so. */
export async function getCartItems(): Promise<FullCartData | null | { failed: true }> {
  const request = askForCart();
  const session = watchSession();
  try {
    const cart = mapGetCartItemsResponse(...(await readCart(() => tryTwice(requestCart))));
    if (!request.countAnswer()) return cart?.fullCartData ?? null;
    endDoubt();
    dispatch(removeErrors([CART_ERROR]));
    dispatch(
      updateCartObject({
        fullCartData: cart?.fullCartData ?? null,
        cartCount: cart?.fullCartData.count ?? 0,
        cart: cart?.skuMappings,
      }),
    );
    followPickupStore(cart?.fullCartData.pickupAddress?.address1);
    return cart?.fullCartData ?? null;
  } catch (error) {
    if (!session.isOver()) {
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
 * New quantities are worked out from the cart, so it must have been read before: one more of a part would else take away
 * those in the cart. Resolves to whether it is known; the customer learns that it isn't.
 */
export async function ensureCartIsKnown(): Promise<boolean> {
  if (hasReadCart() && !isCartInDoubt()) return true;
  const session = watchSession();
  const cart = await getCartItems();
  if (!cart || !('failed' in cart)) return true;
  if (!session.isOver()) showAlert('Error', SOMETHING_WENT_WRONG);
  return false;
}

/**
 * How many of a part the cart is to hold when the customer adds one. If it turns out to hold more than they were shown, an
 * add that seemed to have failed has arrived: pressing again, they want that one and not a second. Resolves to undefined
 * if the cart can't be read, which the customer has learnt by then.
 */
export async function countWithOneMore(skuNumber: string): Promise<number | undefined> {
  const count = () => getCartLine(getState(), skuNumber)?.count ?? 0;
  const shown = hasReadCart() ? count() : Infinity;
  if (!(await ensureCartIsKnown())) return undefined;
  return count() > shown ? count() : count() + 1;
}

/**
 * Sends a change of the cart. Where the answer is lost, the cart itself tells whether the change was made: only if it
 * wasn't does this fail. The store then holds the cart as it is.
 */
export async function makeSureOf(request: () => Promise<unknown>, isMade: () => boolean): Promise<void> {
  const session = watchSession();
  try {
    await changeCart(request);
  } catch (error) {
    if (session.isOver()) throw error;
    if (isRefused(error)) {
      // The line may have been taken out elsewhere, or a store chosen that hasn't got the part.
      if (isAxiosError(error) && error.response?.status === 404) void getCartItems();
      else followOtherPhones(0).catch(notifyAboutError);
      throw error;
    }
    const cart = await getCartItems();
    if ((cart && 'failed' in cart) || !isMade()) throw error;
  }
}

/** For `makeSureOf`: to be called before the request, it tells afterwards whether the cart holds the part as wanted. */
export function expectLine(skuNumber: string, quantity: number, fulfillmentTypeId: number) {
  const find = () => getState().cart.cart[skuNumber];
  const isCounted = () => (find()?.count ?? 0) === quantity;
  // A cart may show another way of delivery than was asked for. That only matters if nothing else was to change.
  const wasCounted = isCounted();
  const isMoved = () => toShownType(find()?.fulfillmentTypeId) === toShownType(fulfillmentTypeId);
  return () => isCounted() && (!wasCounted || isMoved());
}

/** What a request about a line of the cart names of it. */
export interface LineRequest {
  /** The part's own id. */
  productId: string;
  fulfillmentTypeId?: number;
  quantity: number;
  skuId: string;
  storeNumber: string;
  vehicleId: string;
}

/** What the cart shows beside a line whose change has failed. */
export interface LineFailure {
  errorMessage: string;
  /** The line's id. */
  errorItem: string;
}

const patchLine = (body: LineRequest | (Omit<LineRequest, 'quantity'> & { quantity: string })) =>
  makeSureOf(
    () => patchRequest(URLBuilderRA.updateItemUrl(), body),
    expectLine(body.skuId, Number(body.quantity), body.fulfillmentTypeId ?? 0),
  );

export async function updateItemQuantity(
  change: LineRequest & { commerceItemId: string },
): Promise<LineFailure | undefined> {
  try {
    await patchLine(change);
    return undefined;
  } catch (error) {
    const { commerceItemId } = change;
    notifyAboutError(error, { ...change, lineItemId: commerceItemId });
    return { errorMessage: getErrorText(error), errorItem: commerceItemId };
  }
}

/** Another way of delivery for a line. Resolves to a text when that has failed. */
export async function changeOrderType(change: LineRequest): Promise<string | undefined> {
  const body = { ...change, quantity: String(change.quantity) };
  try {
    await patchLine(body);
    return undefined;
  } catch (error) {
    notifyAboutError(error, body);
    return getErrorText(error, 'Cannot change the order type. Please try again.');
  }
}

const hasLine = (lineId: string) =>
  getAllLines(getState().cart.fullCartData).some(({ commerceId }) => commerceId === lineId);

/** Resolves to a text when the line could not be removed. */
export async function removeItem(lineId: string, groupTypeId: number): Promise<string | undefined> {
  const url = getState().globalConfig.optimizedCartItemDelete
    ? URLBuilderNew.removeItemFromCartOptimized(lineId)
    : URLBuilderNew.removeItemFromCartUrl(lineId, parseGroupTypeIdToString(groupTypeId));
  try {
    await makeSureOf(
      () => deleteRequest(url),
      () => !hasLine(lineId),
    );
    return undefined;
  } catch (error) {
    notifyAboutError(error, { productId: lineId });
    return getErrorText(error, 'Service error, product could not be removed. Please try again.');
  }
}

const fromPage = 'cartPage';

const hasDiscount = (wanted: string) => {
  const { promotions = [], deals = [] } = getState().cart.fullCartData ?? {};
  const isWanted = ({ code }: { code: string }) => code.toUpperCase() === wanted.trim().toUpperCase();
  return [...promotions, ...deals].some(isWanted);
};

/** Claims a promo code. */
export async function applyCoupon(promotionId: string): Promise<{ error?: ServiceErrorInfo }> {
  try {
    await makeSureOf(
      () => postRequest(URLBuilderNew.applyCoupon(), { fromPage, promotionId }),
      () => hasDiscount(promotionId),
    );
    return {};
  } catch (error) {
    return { error: handleServiceError(error) };
  }
}

/** Resolves to whether the discount was taken back. */
export async function removeCoupon(code: string, kind: 'PROMOTION' | 'COUPON'): Promise<boolean> {
  const body = kind === 'PROMOTION' ? { fromPage, promotionId: code } : { fromPage, couponId: code };
  try {
    await makeSureOf(
      () => postRequest(URLBuilderNew.revokeCoupon(), body),
      () => !hasDiscount(code),
    );
    return true;
  } catch (error) {
    notifyAboutError(error);
    return false;
  }
}

/** Whether the cart can be bought as it is. */
export interface CartVerification {
  hasErrors: boolean;
  genericError: string;
  /** By the line's id. */
  itemsErrors: Record<string, LineError[]>;
  /** The back end could not be asked. */
  isUnanswered?: boolean;
}

const NOT_VERIFIED = 'Error occurred while verifying a cart';

export async function verifyCartOrder(): Promise<CartVerification> {
  try {
    const verify = () => getRequest<VerificationReply | null>(URLBuilderNew.verifyCheckoutUrl());
    const reply = await inTime(tryTwice(verify));
    if (reply?.orderEligibleForCheckout)
      return { hasErrors: false, genericError: NOT_VERIFIED, itemsErrors: {} };
    return {
      hasErrors: true,
      genericError: reply?.verifyOrderErrorMessage?.errorCodeDescription || NOT_VERIFIED,
      itemsErrors: reply?.lineItemErrorMessageList ?? {},
    };
  } catch (error) {
    notifyAboutError(error);
    const genericError = getErrorText(error, `${NOT_VERIFIED}.`);
    return { hasErrors: true, genericError, itemsErrors: {}, isUnanswered: !isRefused(error) };
  }
}

export async function getRewardsEligibility(): Promise<RewardsEligibility | null> {
  try {
    const reply = await readCart(() =>
      getRequest<RewardsEligibility>(URLBuilderNew.getRewardsEligibilityUrl()),
    );
    // Kept, a reply without its amounts would close the cart at each visit.
    if (!reply.eligibility) {
      demand(reply.additionalAmountToEligible, 'additional amount');
      demand(reply.minSpendAmountToEarnCredit, 'least amount');
    }
    return reply;
  } catch (error) {
    notifyAboutError(error);
    return null;
  }
}
