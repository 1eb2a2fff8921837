import { useState } from 'react';
import { trackEvent } from '@/analytics';
import { CONTINUE_WITH_ANOTHER, PAYPAL_ERROR_MESSAGE } from '@/core/constants';
import { getState } from '@/core/store/storeAccess';
import { postAddress } from '@/features/checkout/api';
import { askGooglePay, postGooglePayAddress } from '@/features/checkout/api/googlePay';
import {
  mapNonceToCheckoutAddress,
  startOneTimePayment,
  startPayPalCheckout,
  verifyPayPalPaymentStatus,
} from '@/features/checkout/api/payPal';
import { isPayPalAppUsed, openPayPalPage, tellPayPalFailure } from '@/features/checkout/api/payPalRoads';
import { addressIsAvailable } from '@/features/checkout/state/addressIsAvailable';
import { getAnyCardInfoError } from '@/features/checkout/state/cards';
import {
  type CheckoutAddress,
  type CheckoutSummary,
  ExpressPayments,
} from '@/features/checkout/state/checkoutRecords';
import type { PaymentRouteParams } from '@/features/checkout/state/checkoutRoutes';
import { showAlert } from '@/platform/alert';
import { PAYMENT_ERROR_MESSAGE_TYPE, type Placement, refuse, usePlaceOrder } from './usePlaceOrder';

const CARD_ERROR_CODE = 7078;

const CHOOSE_ANOTHER = 'Please choose another payment to complete your purchase.';

const reportPaymentError = (errorMsg: string) =>
  trackEvent('Error_Payment', { errorMsg, errorMsgType: PAYMENT_ERROR_MESSAGE_TYPE });

export interface CardEntry {
  cardNumber: string;
  /** "MM/YY" */
  cardExpDate: string;
  cvv: string;
}

interface Purchase extends Placement, PaymentRouteParams {
  card: CardEntry;
}

/** Has the order paid in the way that the customer has chosen, and placed. Whoever calls makes sure that it runs once at a time. */
export function usePurchase({
  card,
  isOnlyBOPUS = false,
  expressPaymentType,
  payPalData,
  googlePayData,
  ...placement
}: Purchase) {
  const { method, checkout, setCheckout } = placement;
  /** PayPal has said yes already: asking for a card would only confuse. */
  const [isPayPalApproved, setIsPayPalApproved] = useState(expressPaymentType === ExpressPayments.PayPal);
  const creditCardDetails = {
    number: card.cardNumber.replace(/\s/g, ''),
    cvv: card.cvv,
    expDate: card.cardExpDate.replace('/', '/20'),
  };
  const { commit, settleDoubt, canPayOtherwise, isPlaced, isWalletSpent } = usePlaceOrder({
    ...placement,
    creditCardDetails,
  });

  async function payByCard(order: CheckoutSummary) {
    const problem = getAnyCardInfoError(creditCardDetails);
    if (problem) refuse(problem, CARD_ERROR_CODE);
    else await commit(order);
  }

  /** The wallet's address is only for what the wallet pays: a card is refused with a bill to somebody else. */
  async function commitBilledTo(
    billing: CheckoutAddress,
    order: CheckoutSummary,
    payment: Parameters<typeof commit>[1],
  ) {
    await commit({ ...order, billing }, payment);
    if (!canPayOtherwise() || !addressIsAvailable(order.billing)) return;
    const { isValid } = await postAddress(order.billing, 'billing');
    if (isValid) setCheckout((open) => open && { ...open, billing: order.billing });
  }

  async function payByGoogle(order: CheckoutSummary) {
    const wallet = await askGooglePay(order);
    if (!wallet) return showAlert("You've Exited Google Pay", CONTINUE_WITH_ANOTHER);
    const problem = await postGooglePayAddress(wallet.billingAddress, 'billing');
    if (problem) return showAlert('Kestrova', problem);
    await commitBilledTo(wallet.billingAddress, order, { googlePayData: wallet });
  }

  /** In the PayPal app. */
  async function payByPayPalApp(order: CheckoutSummary) {
    const { fullCartData: cartData } = getState().cart;
    if (!cartData) throw new Error('There is no cart');
    const payment = await startOneTimePayment({
      amount: order.summary.total,
      cartData,
      checkoutData: order.summary,
    });
    const { nonce: token, deviceData = '' } = payment;
    const payPal = { isPayPalPayment: true, payPalData: { token, deviceData } };
    // What is sent has its address already.
    if (!isOnlyBOPUS) return commit(order, payPal);
    // The order needs a phone number, and PayPal may have none.
    const phone = payment.phone || order.billing.phoneNumber;
    const address = mapNonceToCheckoutAddress({ ...payment, phone });
    const actionType = payment.shippingAddress ? 'shipping' : 'shippingBilling';
    const { isValid } = await postAddress(address, actionType);
    if (!isValid) return showAlert('Kestrova', PAYPAL_ERROR_MESSAGE);
    await (actionType === 'shipping' ? commit(order, payPal) : commitBilledTo(address, order, payPal));
  }

  /** On PayPal's page. */
  async function payByPayPalPage(order: CheckoutSummary) {
    const page = await startPayPalCheckout();
    if (page.error) return showAlert('Kestrova', page.error);
    // Nobody could ever find out how it went.
    if (!page.orderId || !page.payload) return showAlert('Kestrova', 'Ooops, something went wrong!');
    await openPayPalPage(page);
    const status = await verifyPayPalPaymentStatus(page.orderId, page.payload, false).catch(() => null);
    if (!status) {
      reportPaymentError(CHOOSE_ANOTHER);
      return showAlert('Kestrova', CHOOSE_ANOTHER);
    }
    if (status.isCancelled) {
      reportPaymentError(`You've Exited PayPal, ${CONTINUE_WITH_ANOTHER}`);
      return showAlert("You've Exited PayPal", CONTINUE_WITH_ANOTHER);
    }
    setIsPayPalApproved(true);
    await commit(order, { isPayPalPayment: true });
  }

  const payByPayPal = async (order: CheckoutSummary) =>
    (await isPayPalAppUsed()) ? payByPayPalApp(order).catch(tellPayPalFailure) : payByPayPalPage(order);

  async function completePurchase() {
    if (!checkout || !(await settleDoubt(checkout))) return;
    const isExpress = method === expressPaymentType && !isWalletSpent.current;
    if (method === 'PAYPAL')
      await (isExpress ? commit(checkout, { isPayPalPayment: true, payPalData }) : payByPayPal(checkout));
    else if (method === 'GOOGLEPAY')
      await (isExpress ? commit(checkout, { googlePayData }) : payByGoogle(checkout));
    else if (method === 'LOYALTY') await commit(checkout);
    else await payByCard(checkout);
    // Whoever is told to choose another payment needs one to choose.
    if (isWalletSpent.current) setIsPayPalApproved(false);
  }

  return { completePurchase, isPayPalApproved, isPlaced };
}
