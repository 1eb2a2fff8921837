import { getCheckoutSummary, getPaymentOptions, getShippingOptions } from '../../api/checkoutApi';
import { CART_IS_EMPTY } from './useLoadWithRetry';

export const PAYMENT_UNAVAILABLE = 'Payment methods unavailable. Please try again later';
const getFailureText = (hasFailed?: boolean) => (hasFailed ? 'Something went wrong' : CART_IS_EMPTY);

/** The order, or a text that says why there is none. */
export async function readSummary() {
  const { checkoutSummary, error } = await getCheckoutSummary();
  return checkoutSummary ?? getFailureText(error);
}

/** The order and how it can be sent. Whoever only picks up has no need to know that. */
export async function readOrder(isOnlyBOPUS: boolean) {
  const shipping = isOnlyBOPUS ? {} : await getShippingOptions();
  return { shipping, ...(await getCheckoutSummary()) };
}

/** The same with how it can be paid, or a text that says why not. */
export async function readPayableOrder(isOnlyBOPUS: boolean) {
  const [order, paymentOptions] = await Promise.all([readOrder(isOnlyBOPUS), getPaymentOptions()]);
  const { shipping, checkoutSummary, error } = order;
  if (!checkoutSummary || shipping.isUnanswered) return getFailureText(error || shipping.isUnanswered);
  if (paymentOptions.paymentMethodsAvailable === false) return PAYMENT_UNAVAILABLE;
  return { shipping, checkoutSummary, paymentOptions };
}
