import { getCheckoutSummary, getPaymentOptions, getShippingOptions } from '../../api/checkoutApi';
import { CART_IS_EMPTY } from './useLoadWithRetry';

export const PAYMENT_UNAVAILABLE = 'Payment methods unavailable. Please try again later';
const getFailureText = (hasFailed?: boolean) => (hasFailed ? 'Something went wrong' : CART_IS_EMPTY);

/** Resolves to the order or an error message. */
export async function readSummary() {
  const { checkoutSummary, error } = await getCheckoutSummary();
  return checkoutSummary ?? getFailureText(error);
}

/** Loads the order and its shipping options, which a pickup order doesn't need. */
export async function readOrder(isOnlyBOPUS: boolean) {
  const shipping = isOnlyBOPUS ? {} : await getShippingOptions();
  return { shipping, ...(await getCheckoutSummary()) };
}

/** The same with the payment options. Resolves to an error message if anything is missing. */
export async function readPayableOrder(isOnlyBOPUS: boolean) {
  const [order, paymentOptions] = await Promise.all([readOrder(isOnlyBOPUS), getPaymentOptions()]);
  const { shipping, checkoutSummary, error } = order;
  if (!checkoutSummary || shipping.isUnanswered) return getFailureText(error || shipping.isUnanswered);
  if (paymentOptions.paymentMethodsAvailable === false) return PAYMENT_UNAVAILABLE;
  return { shipping, checkoutSummary, paymentOptions };
}
