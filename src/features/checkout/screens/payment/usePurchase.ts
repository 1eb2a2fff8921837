import { getLittlePayToken } from '../../api/cardToken';
import { getAnyCardInfoError } from '../../state/cards';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import type { PaymentRouteParams } from '../../state/checkoutRoutes';
import { authorizeGooglePay, authorizePayPal } from './authorizePayment';
import { showPurchaseFailure } from './showPurchaseFailure';
import { type PlaceOrderOptions, usePlaceOrder } from './usePlaceOrder';

const CARD_ERROR_CODE = 7078;

/** Returns the function that pays with the selected method and places the order. Run it in `changeOrder`. */
export function usePurchase({
  isOnlyBOPUS = false,
  expressPaymentType,
  payPalData,
  googlePayData,
  ...options
}: PlaceOrderOptions & PaymentRouteParams) {
  const { method, creditCardDetails } = options;
  const { checkout } = options.order;
  const { commit, resolvePendingAttempt } = usePlaceOrder(options);

  async function payByCard(order: CheckoutSummary) {
    if (!creditCardDetails) return; // the button is disabled then
    const problem = getAnyCardInfoError(creditCardDetails);
    if (problem) return showPurchaseFailure(problem, CARD_ERROR_CODE);
    // The processor may be slow, and another phone may change the order meanwhile. So `commit`, which compares the
    // order, comes after it.
    const token = await getLittlePayToken(creditCardDetails.number, creditCardDetails.cvv);
    if (!token.isSuccess) return showPurchaseFailure(token.errorMessage);
    await commit(order, order.billing, { paymentId: token.registrationId });
  }

  async function payByWallet(order: CheckoutSummary) {
    const answer = await (method === 'PAYPAL'
      ? authorizePayPal(order, isOnlyBOPUS)
      : authorizeGooglePay(order));
    if (!answer) return;
    const { payment, billing = order.billing } = answer;
    await commit(order, billing, payment);
  }

  /** Uses the approval that a wallet gave in the cart. */
  const payWithApproval = (order: CheckoutSummary) =>
    // The wallet's billing address is set again, because a new shipping address may have replaced it.
    commit(order, googlePayData?.billingAddress, {
      isPayPalPayment: method === 'PAYPAL',
      payPalData,
      googlePayData,
    });

  return async function completePurchase() {
    if (!checkout || !(await resolvePendingAttempt(checkout))) return;
    if (method === expressPaymentType) await payWithApproval(checkout);
    else if (method === 'PAYPAL' || method === 'GOOGLEPAY') await payByWallet(checkout);
    else if (method === 'CREDIT_CARD') await payByCard(checkout);
    else await commit(checkout, checkout.billing);
  };
}
