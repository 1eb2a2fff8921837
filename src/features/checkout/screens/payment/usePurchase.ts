import { getLittlePayToken } from '../../api/cardToken';
import { getAnyCardInfoError } from '../../state/cards';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import type { PaymentRouteParams } from '../../state/checkoutRoutes';
import { authorizeGooglePay, authorizePayPal } from './authorizePayment';
import { showPurchaseFailure } from './showPurchaseFailure';
import { type PlaceOrderOptions, usePlaceOrder } from './usePlaceOrder';

const CARD_ERROR_CODE = 7078;

/** Has the order paid in the way that the customer has chosen, and placed. What it returns runs as a change of the order. */
export function usePurchase({
  isOnlyBOPUS = false,
  expressPaymentType,
  payPalData,
  googlePayData,
  ...placement
}: PlaceOrderOptions & PaymentRouteParams) {
  const { method, creditCardDetails } = placement;
  const { checkout } = placement.order;
  const { commit, resolvePendingAttempt } = usePlaceOrder(placement);

  async function payByCard(order: CheckoutSummary) {
    if (!creditCardDetails) return; // the button waits for them
    const problem = getAnyCardInfoError(creditCardDetails);
    if (problem) return showPurchaseFailure(problem, CARD_ERROR_CODE);
    // Before the order is looked at once more: the processor may take its time, while another phone changes the order.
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

  /** With what a wallet has given in the cart. */
  const payWithApproval = (order: CheckoutSummary) =>
    // Whoever has another parcel address by now may have changed the bill along with it.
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
