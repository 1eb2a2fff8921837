/*
 * Takes a Google Pay payment in two stages. The first reads the checkout summary and opens Google
 * Pay; the second is the returned function, which posts the wallet's addresses and resolves to the
 * payment screen. The order keeps its addresses until the caller runs that function, so a customer
 * who has left the cart meanwhile can be dropped without a change. An alert at either stage
 * resolves to undefined, which tells the caller that there is no screen to open.
 */
import { getGooglePayComplexOrdersEnabled } from '@/core/configuration/globalConfig';
import { CONTINUE_WITH_ANOTHER } from '@/core/constants';
import { dispatch, getState } from '@/core/store/storeAccess';
import { getFullCheckoutSummary, getShippingOptions } from '@/features/checkout/api/checkoutApi';
import { openGooglePay, postGooglePayAddress } from '@/features/checkout/api/googlePay';
import { ExpressPayments } from '@/features/checkout/state/checkoutRecords';
import type { GooglePayData } from '@/features/checkout/state/walletRecords';
import type { FullCartData } from '../../../state/cartRecords';
import { refreshCartThunk } from '../../../state/cartThunks';
import { findBOPUSInCart } from '../../../state/findBOPUSInCart';
import { getShippingAction, type SetWalletAddresses } from './findCheckoutStart';

const SEVERAL_SHIPMENTS =
  'Multiple shipping groups not allowed for Google Pay. Please use a different shipping address or update your cart';

/** Gives the order the wallet's addresses. Resolves to an error text, which is empty on success. */
async function sendAddresses(
  { shippingAddress, billingAddress }: GooglePayData,
  cart: FullCartData,
): Promise<string> {
  if (shippingAddress) {
    // The shipping address must be posted before the options are read, because the answer below
    // depends on where the order goes.
    const problem = await postGooglePayAddress(shippingAddress, getShippingAction(cart));
    if (problem) return problem;
    if (!getGooglePayComplexOrdersEnabled(getState())) {
      const { shippingOptions } = await getShippingOptions();
      // Missing options count as several shipments too, so the payment goes on only after a clear
      // yes.
      if (!shippingOptions?.oneShipment) {
        // The refresh isn't awaited, so the alert doesn't wait for it. The billing address isn't
        // sent in this case.
        void dispatch(refreshCartThunk());
        return SEVERAL_SHIPMENTS;
      }
    }
  }
  return postGooglePayAddress(billingAddress, 'billing');
}

/** Asks for a payment with Google Pay. Resolves to undefined without one, after an alert. */
export async function payWithGoogle(
  cart: FullCartData,
  showCartAlert: (message: string, title?: string) => void,
): Promise<SetWalletAddresses | void> {
  const isOnlyBOPUS = findBOPUSInCart(cart);
  const { checkoutSummary: checkout } = await getFullCheckoutSummary();
  if (!checkout) return showCartAlert('Something went wrong');
  const googlePayData = await openGooglePay(checkout, !isOnlyBOPUS);
  if (!googlePayData) return showCartAlert(CONTINUE_WITH_ANOTHER, "You've Exited Google Pay");
  return async () => {
    const problem = await sendAddresses(googlePayData, cart);
    if (problem) return showCartAlert(problem);
    const params = { isOnlyBOPUS, expressPaymentType: ExpressPayments.GooglePay, googlePayData };
    return { screen: 'PaymentScreen', params };
  };
}
