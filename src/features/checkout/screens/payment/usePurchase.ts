import { useRef, useState } from 'react';
import { trackEvent } from '@/analytics';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { getCustomerLookupEnabled } from '@/core/configuration/globalConfig';
import { PAYPAL_ERROR_MESSAGE } from '@/core/constants';
import { formatPrice } from '@/core/formatters';
import { handleServiceError } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { postAddress } from '@/features/checkout/api';
import { findOutAboutOrder } from '@/features/checkout/api/findOutAboutOrder';
import GooglePayBridge, { mapGooglePayResponse } from '@/features/checkout/api/googlePay';
import {
  mapNonceToCheckoutAddress,
  startOneTimePayment,
  startPayPalCheckout,
  verifyPayPalPaymentStatus,
} from '@/features/checkout/api/payPal';
import { isPayPalAppUsed, openPayPalPage } from '@/features/checkout/api/payPalRoads';
import { type PlaceOrderParams, proceedPayment } from '@/features/checkout/api/placeOrder';
import { detectCardType, getAnyCardInfoError } from '@/features/checkout/state/cards';
import { type CheckoutSummary, ExpressPayments } from '@/features/checkout/state/checkoutRecords';
import type { PaymentRouteParams } from '@/features/checkout/state/checkoutRoutes';
import { getOrderIds } from '@/features/checkout/state/getOrderIds';
import { isSameOrder } from '@/features/checkout/state/isSameOrder';
import type { PaymentMethod } from '@/features/checkout/state/paymentRoutes';
import { showAlert } from '@/platform/alert';
import { showConfirmation } from './showConfirmation';

const PAYMENT_ERROR_MESSAGE_TYPE = 'Payment Failure-Checkout';
const CARD_ERROR_CODE = 7078;

const TRY_LATER = 'Something went wrong, please try again later';
const CHOOSE_ANOTHER = 'Please choose another payment to complete your purchase.';
const CONTINUE_WITH_ANOTHER = 'Please continue with another payment method';
const NOBODY_KNOWS =
  'We couldn’t find out whether your order was placed. Please look for an email from us, or try again: you won’t pay twice.';

const reportPaymentError = (errorMsg: string) =>
  trackEvent('Error_Payment', { errorMsg, errorMsgType: PAYMENT_ERROR_MESSAGE_TYPE });

function refuse(errorMsg: string, errorCode: string | number) {
  trackEvent('complete_Purchase_failure', {
    customLinkName: `Complete purchase failure - ${getCurrentScreen()?.pageType ?? ''}`,
    errorMsg,
    errorCode,
    errorMsgType: PAYMENT_ERROR_MESSAGE_TYPE,
  });
  showAlert('Kestrova', errorMsg);
}

export interface CardEntry {
  cardNumber: string;
  /** "MM/YY" */
  cardExpDate: string;
  cvv: string;
}

interface Purchase extends PaymentRouteParams {
  checkout?: CheckoutSummary;
  /** Told what the order has become after it couldn't be placed. */
  setCheckout: (checkout: CheckoutSummary) => void;
  method: PaymentMethod;
  card: CardEntry;
  rewardsId: string;
  rewardsLinkingId: string;
  sddTextUpdateSelection: boolean;
}

type Payment = Pick<PlaceOrderParams, 'isPayPalPayment' | 'googlePayData' | 'payPalData'>;

/** Places the order in the way that the customer has chosen. Whoever calls makes sure that it runs once at a time. */
export function usePurchase({
  checkout,
  setCheckout,
  method,
  card,
  rewardsId,
  rewardsLinkingId,
  sddTextUpdateSelection,
  isOnlyBOPUS = false,
  expressPaymentType,
  payPalData,
  googlePayData,
}: Purchase) {
  /** PayPal has said yes already: asking for a card would only confuse. */
  const [isPayPalApproved, setIsPayPalApproved] = useState(expressPaymentType === ExpressPayments.PayPal);
  /** Until the confirmation has taken this screen's place, it must not ask to be paid once more. */
  const [isPlaced, setIsPlaced] = useState(false);
  /** The order was sent off, and nobody knows what has become of it. */
  const isInDoubt = useRef(false);
  /** What the wallet gave in the cart pays once. After a refusal it is asked again. */
  const isWalletSpent = useRef(false);

  const creditCardDetails = {
    number: card.cardNumber.replace(/\s/g, ''),
    cvv: card.cvv,
    expDate: card.cardExpDate.replace('/', '/20'),
  };

  function finish(order: CheckoutSummary, email = order.billing.email) {
    setIsPlaced(true);
    showConfirmation({
      email,
      orderNumber: getOrderIds(order).join(' & '),
      selectedPaymentMethod: method,
      cardType: method === 'CREDIT_CARD' ? detectCardType(creditCardDetails.number) : undefined,
      checkout: order,
    });
  }

  /** The order as it is now, if it is still to be placed. Otherwise the customer learns what has become of it. */
  async function readOpenOrder(order: CheckoutSummary, isSent: boolean) {
    const { outcome, checkoutSummary } = await findOutAboutOrder(order);
    isInDoubt.current = isSent && outcome === 'unknown';
    if (outcome === 'placed') finish(order);
    if (outcome === 'unknown') showAlert('Kestrova', isSent ? NOBODY_KNOWS : TRY_LATER);
    if (checkoutSummary) setCheckout(checkoutSummary);
    return checkoutSummary;
  }

  /**
   * Cart, prices and store change elsewhere too. Nobody pays another amount than the one they have seen, nor for what goes
   * to another place.
   */
  async function isAsShown(order: CheckoutSummary) {
    const openOrder = await readOpenOrder(order, isInDoubt.current);
    if (!openOrder) return false;
    const { total } = openOrder.summary;
    const isSameTotal = total === order.summary.total;
    if (isSameTotal && isSameOrder(openOrder, order)) return true;
    isWalletSpent.current = true;
    const change = isSameTotal
      ? 'Please check what it holds and where it goes.'
      : `The total is now ${formatPrice(total)}.`;
    refuse(`Your order has changed. ${change}`, '');
    return false;
  }

  async function commit(order: CheckoutSummary, payment: Payment = {}) {
    if (!(await isAsShown(order))) return;
    const result = await proceedPayment({
      ...payment,
      isLoyaltyPayment: method === 'LOYALTY',
      creditCardDetails,
      rewardsId,
      rewardsLinkingId,
      customerLookupEnabled: getCustomerLookupEnabled(getState()),
      sddTextUpdateSelection,
    });
    if (result.isSuccess) return finish(order, result.response?.orders?.[0]?.billingAddress?.email);
    isWalletSpent.current = true;
    // It may have arrived all the same.
    if (result.isSent && !(await readOpenOrder(order, true))) return;
    refuse(result.errorMessage ?? '', handleServiceError(result.error).errorCode);
  }

  async function payByCard(order: CheckoutSummary) {
    const problem = getAnyCardInfoError(creditCardDetails);
    if (problem) refuse(problem, CARD_ERROR_CODE);
    else await commit(order);
  }

  async function payByGoogle(order: CheckoutSummary) {
    const wallet = await GooglePayBridge.proceedPayment({ checkout: order, shippingRequired: false })
      .then((answer) => mapGooglePayResponse(answer))
      .catch(() => null);
    if (!wallet) return showAlert("You've Exited Google Pay", CONTINUE_WITH_ANOTHER);
    const { isValid, errorDetails } = await postAddress(wallet.billingAddress, 'billing');
    const reason = errorDetails?.join(', ') || 'There was an error when processing billing address';
    if (!isValid) return showAlert('Kestrova', reason);
    const { billingAddress: billing } = wallet;
    await commit({ ...order, billing }, { googlePayData: wallet });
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
    // What is sent has its address already.
    if (isOnlyBOPUS) {
      const actionType = payment.shippingAddress ? 'shipping' : 'shippingBilling';
      const { isValid } = await postAddress(mapNonceToCheckoutAddress(payment), actionType);
      if (!isValid) return showAlert('Kestrova', PAYPAL_ERROR_MESSAGE);
    }
    const { nonce: token, deviceData = '' } = payment;
    await commit(order, { isPayPalPayment: true, payPalData: { token, deviceData } });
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

  async function payByPayPal(order: CheckoutSummary) {
    if (!(await isPayPalAppUsed())) return payByPayPalPage(order);
    await payByPayPalApp(order).catch((error: unknown) => {
      if (!String(error).includes('canceled')) showAlert('Kestrova', PAYPAL_ERROR_MESSAGE);
    });
  }

  async function completePurchase() {
    if (!checkout) return;
    const isExpress = method === expressPaymentType && !isWalletSpent.current;
    if (method === 'PAYPAL')
      await (isExpress ? commit(checkout, { isPayPalPayment: true, payPalData }) : payByPayPal(checkout));
    else if (method === 'GOOGLEPAY')
      await (isExpress ? commit(checkout, { googlePayData }) : payByGoogle(checkout));
    else if (method === 'LOYALTY') await commit(checkout);
    else await payByCard(checkout);
  }

  return { completePurchase, isPayPalApproved, isPlaced };
}
