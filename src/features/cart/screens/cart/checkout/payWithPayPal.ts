/*
 * Takes a PayPal payment by one of two routes, chosen by whether the PayPal app is used. In the
 * app, the payment yields a nonce and an address, and the returned function checks and posts that
 * address itself. On the page, the returned function asks for the status of the payment instead.
 * On both routes the customer deals with PayPal first, and the caller decides afterwards whether
 * to run the returned function.
 */
import { CONTINUE_WITH_ANOTHER, PAYPAL_ERROR_MESSAGE } from '@/core/constants';
import { handleServiceError } from '@/core/http/serviceErrors';
import {
  mapNonceToCheckoutAddress,
  type PayPalCheckoutResult,
  startOneTimePayment,
  startPayPalCheckout,
  verifyPayPalPaymentStatus,
} from '@/features/checkout/api/payPal';
import { isPayPalAppUsed, openPayPalPage, showPayPalFailure } from '@/features/checkout/api/payPalFlow';
import { ExpressPayments } from '@/features/checkout/state/checkoutRecords';
import { showAlert } from '@/platform/alert';
import type { FullCartData } from '../../../state/cartRecords';
import { findBOPUSInCart } from '../../../state/findBOPUSInCart';
import { findAddressProblem, type SetWalletAddresses, postShippingAddress } from './findCheckoutStart';

const expressPaymentType = ExpressPayments.PayPal;

/** The PayPal app also returns the shipping address. */
async function payInApp(cart: FullCartData): Promise<SetWalletAddresses> {
  const isOnlyBOPUS = findBOPUSInCart(cart);
  // A missing total is sent as 0, and a text such as '49.90' as the number 49.9.
  const payment = await startOneTimePayment({
    amount: Number(cart.totalBeforeShippingAndTax ?? 0),
    cartData: cart,
  });
  const payPalData = { token: payment.nonce, deviceData: payment.deviceData ?? '' };
  const initialAddress = mapNonceToCheckoutAddress(payment);
  return async () => {
    // An order that is only picked up skips the verification, but its address is still posted
    // below.
    const problem = isOnlyBOPUS ? undefined : await findAddressProblem(initialAddress);
    // The payment data travels with the problem, so the address screen has both the address to
    // correct and the payment already made.
    if (problem) return { screen: 'AddressScreen', params: { ...problem, expressPaymentType, payPalData } };
    const saveAddressResponse = await postShippingAddress(initialAddress, cart);
    if (saveAddressResponse.isValid)
      return { screen: 'PaymentScreen', params: { isOnlyBOPUS, expressPaymentType, payPalData } };
    // The address was verified but not accepted by the order, so the address screen gets the
    // response of the failed save instead of the verification.
    return {
      screen: 'AddressScreen',
      params: { isOnlyBOPUS, initialAddress, saveAddressResponse, expressPaymentType, payPalData },
    };
  };
}

type ShowCartAlert = (message: string, title?: string) => void;

/** This request also makes the back end give the order PayPal's address. */
async function verifyPayment(
  { orderId, payload }: PayPalCheckoutResult,
  cart: FullCartData,
  showCartAlert: ShowCartAlert,
): ReturnType<SetWalletAddresses> {
  try {
    const { isCancelled } = await verifyPayPalPaymentStatus(orderId, payload);
    if (isCancelled) return showCartAlert(CONTINUE_WITH_ANOTHER, "You've Exited PayPal");
  } catch (error) {
    // A failed request ends in an alert and undefined, not in a rejection, so the caller can still
    // restore the customer's own addresses.
    const { errorMessageKey, errorMessage } = handleServiceError(error);
    // Either the key or the text can mark a restriction, and both matches are case-sensitive. Only
    // then is the back end's own message shown; other errors get the general one.
    const isRestricted =
      errorMessageKey.includes('restriction') || errorMessage.includes('cannot be shipped');
    return showAlert('Kestrova', isRestricted ? errorMessage : PAYPAL_ERROR_MESSAGE);
  }
  const params = { isOnlyBOPUS: findBOPUSInCart(cart), expressPaymentType };
  return { screen: 'PaymentScreen', params };
}

async function payOnPage(
  cart: FullCartData,
  showCartAlert: ShowCartAlert,
): Promise<SetWalletAddresses | void> {
  const page = await startPayPalCheckout(true);
  // An error at the start ends the attempt before the page opens, so there is nothing to verify.
  if (page.error) return showCartAlert(page.error);
  await openPayPalPage(page);
  return () => verifyPayment(page, cart, showCartAlert);
}

/** Asks for a payment with PayPal. Resolves to undefined without one, after an alert. */
export const payWithPayPal = async (
  cart: FullCartData,
  showCartAlert: ShowCartAlert,
): Promise<SetWalletAddresses | void> =>
  (await isPayPalAppUsed()) ? payInApp(cart).catch(showPayPalFailure) : payOnPage(cart, showCartAlert);
