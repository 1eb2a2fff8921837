import { trackEvent } from '@/analytics';
import { CONTINUE_WITH_ANOTHER, PAYPAL_ERROR_MESSAGE } from '@/core/constants';
import { getState } from '@/core/store/storeAccess';
import { showAlert } from '@/platform/alert';
import { postAddress } from '../../api/addressApi';
import { withWalletAddresses } from '../../api/orderAddresses';
import { openGooglePay, postGooglePayAddress } from '../../api/googlePay';
import {
  mapNonceToCheckoutAddress,
  startOneTimePayment,
  startPayPalCheckout,
  verifyPayPalPaymentStatus,
} from '../../api/payPal';
import { isPayPalAppUsed, openPayPalPage, showPayPalFailure } from '../../api/payPalFlow';
import type { AuthorizedPayment } from '../../api/placeOrder';
import type { CheckoutAddress } from '../../state/addresses';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import { PAYMENT_ERROR_MESSAGE_TYPE } from './showPurchaseFailure';

const CHOOSE_ANOTHER_PAYMENT = 'Please choose another payment to complete your purchase.';

/** Undefined if the payment wasn't approved. The customer has seen the reason then. */
type Authorization = Promise<{
  payment: AuthorizedPayment;
  /** The wallet's address, if the order has it as the billing address now. */
  billing?: CheckoutAddress;
} | void>;

const getOrderAddresses = ({ sth, billing }: CheckoutSummary) => ({
  sthShippingAddress: sth?.shippingAddress,
  billingAddress: billing,
});

export async function authorizeGooglePay(order: CheckoutSummary): Authorization {
  const googlePayData = await openGooglePay(order);
  if (!googlePayData) return showAlert("You've Exited Google Pay", CONTINUE_WITH_ANOTHER);
  const billing = googlePayData.billingAddress;
  const problem = await withWalletAddresses(getOrderAddresses(order), () =>
    postGooglePayAddress(billing, 'billing'),
  );
  return problem ? showAlert('Kestrova', problem) : { payment: { googlePayData }, billing };
}

async function authorizeInPayPalApp(order: CheckoutSummary, isOnlyBOPUS: boolean): Authorization {
  const { fullCartData: cartData } = getState().cart;
  if (!cartData) throw new Error('There is no cart');
  const answer = await startOneTimePayment({
    amount: order.summary.total,
    cartData,
    checkoutData: order.summary,
  });
  const { nonce: token, deviceData = '' } = answer;
  const payment = { isPayPalPayment: true, payPalData: { token, deviceData } };
  // An order with deliveries got its addresses earlier in the checkout.
  if (!isOnlyBOPUS) return { payment };
  // The order requires a phone number, but PayPal may not return one.
  const phone = answer.phone || order.billing.phoneNumber;
  const address = mapNonceToCheckoutAddress({ ...answer, phone });
  const actionType = answer.shippingAddress ? 'shipping' : 'shippingBilling';
  const { isValid } = await withWalletAddresses(getOrderAddresses(order), () =>
    postAddress(address, actionType),
  );
  if (!isValid) return showAlert('Kestrova', PAYPAL_ERROR_MESSAGE);
  return actionType === 'shipping' ? { payment } : { payment, billing: address };
}

const reportFailure = (errorMsg: string) =>
  trackEvent('Error_Payment', { errorMsg, errorMsgType: PAYMENT_ERROR_MESSAGE_TYPE });

async function authorizeOnPayPalPage(): Authorization {
  const page = await startPayPalCheckout();
  if (page.error) return showAlert('Kestrova', page.error);
  await openPayPalPage(page);
  const status = await verifyPayPalPaymentStatus(page.orderId, page.payload, false).catch(() => null);
  if (!status) {
    reportFailure(CHOOSE_ANOTHER_PAYMENT);
    return showAlert('Kestrova', CHOOSE_ANOTHER_PAYMENT);
  }
  if (status.isCancelled) {
    reportFailure(`You've Exited PayPal, ${CONTINUE_WITH_ANOTHER}`);
    return showAlert("You've Exited PayPal", CONTINUE_WITH_ANOTHER);
  }
  return { payment: { isPayPalPayment: true } };
}

export const authorizePayPal = async (order: CheckoutSummary, isOnlyBOPUS: boolean): Authorization =>
  (await isPayPalAppUsed())
    ? authorizeInPayPalApp(order, isOnlyBOPUS).catch(showPayPalFailure)
    : authorizeOnPayPalPage();
