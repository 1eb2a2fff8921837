import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { trackEvent } from '@/analytics';
import { logAppsFlyerEvent } from '@/analytics/consent/appsFlyer';
import { parseCartData } from '@/analytics/payloads/cartPayload';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { latestOnly } from '@/core/latestOnly';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { guardCustomer } from '@/core/session/guardCustomer';
import { getState } from '@/core/store/storeAccess';
import { withWalletAddresses, restoreOwnAddresses } from '@/features/checkout/api/orderAddresses';
import { showVehicleChange } from '@/features/garage/state/showVehicleChange';
import { ExpressPayments } from '@/features/checkout/state/checkoutRecords';
import { showAlert } from '@/platform/alert';
import { type CartVerification, verifyCartOrder } from '../../../api/verifyCartOrder';
import type { FullCartData } from '../../../state/cartRecords';
import { flushLineChanges } from '../../../state/lineChanges';
import type { VerificationErrors } from '../../../state/lineErrors';
import { checkKnownAddress, findCheckoutStart } from './findCheckoutStart';
import { payWithGoogle } from './payWithGoogle';
import { payWithPayPal } from './payWithPayPal';
import { syncDeliveryMethods } from './syncDeliveryMethods';

/** Such errors don't stop the checkout, because another address may work. */
const allErrorsAreShippingRestrictions = (errors: VerificationErrors) => {
  const lines = Object.values(errors);
  return (
    lines.length > 0 &&
    lines.every(([first]) => first?.errorMessageKey?.includes('shipping.restriction') ?? false)
  );
};

function report(cartData: FullCartData) {
  const { productQuantitySum, categoriesList, ...cart } = parseCartData({ cartData });
  trackEvent('Checkout', {
    productIdList: cart.productIdList,
    productBrandList: cart.productBrandList,
    productprice: cart.productprice,
    productQuantityList: cart.productQuantityList,
    originalPartTypeIdList: cart.originalPartTypeIdList,
    productRepositoryIdList: cart.productRepositoryIdList,
    sc_checkout: 'checkout',
  });
  void logAppsFlyerEvent('af_initiated_checkout', {
    af_price: cart.productprice,
    af_content_id: cart.productIdList,
    af_content_type: categoriesList,
    af_quantity: productQuantitySum,
  });
}

/** A wallet may answer after the customer has started another checkout. */
const startCheckout = latestOnly();

function showRejection({ genericError }: CartVerification, wallet?: ExpressPayments) {
  if (wallet) showAlert(`Cart Error: ${genericError}`);
  else showAlert('Cart Error: ', genericError);
}

/** The actions of the checkout buttons. Each one first verifies the cart. */
export function useCheckout(
  setItemsErrors: (errors: VerificationErrors) => void,
  showCartAlert: (message: string, title?: string) => void,
) {
  const navigation = useNavigation();
  const [runOne] = useOneAtATime();
  const [inProgress, setInProgress] = useState<'' | 'Checkout' | ExpressPayments>('');
  // During a checkout the cart can't be closed. The overlay has a time limit, so a dead connection doesn't lock the
  // customer in.
  usePreventRemove(useIsCovered(inProgress === 'Checkout'), () => {});

  /** Checks whether the cart can be bought as it is. If not, shows an alert and resolves to undefined. */
  async function verify(wallet?: ExpressPayments): Promise<CartVerification | undefined> {
    const verification = await verifyCartOrder();
    const { hasErrors, itemsErrors, isUnanswered } = verification;
    if (!navigation.isFocused()) return undefined;
    setItemsErrors(hasErrors ? itemsErrors : {});
    const mayGoOn = wallet !== ExpressPayments.GooglePay && allErrorsAreShippingRestrictions(itemsErrors);
    if (!hasErrors || mayGoOn) return verification;
    // Another phone may have bought the cart, or chosen a store that doesn't have the parts.
    if (!isUnanswered) void showVehicleChange(fetchUserHeaderDetailsData());
    showRejection(verification, wallet);
    return undefined;
  }

  /** Call this at each start. The returned function tells later whether the customer still waits for the checkout. */
  function guardCheckout() {
    const isLatest = startCheckout();
    const customer = guardCustomer();
    // After a sign-out, the cart belongs to the previous customer.
    return () => isLatest() && navigation.isFocused() && !customer.hasChanged();
  }

  async function checkOut() {
    const { fullCartData: cartBefore } = getState().cart;
    const addressCheck = cartBefore ? checkKnownAddress(cartBefore) : undefined;
    const verification = await verify();
    const { fullCartData: cart } = getState().cart;
    if (!verification || !cart) return;
    report(cart);
    const isWaiting = guardCheckout();
    const start = await findCheckoutStart(cart, verification.hasErrors, addressCheck);
    if (isWaiting()) navigation.navigate('CheckoutModal', start);
  }

  async function payFromCart(wallet: ExpressPayments) {
    const verification = await verify(wallet);
    const { fullCartData: cart } = getState().cart;
    if (!verification || !cart) return;
    const isWaiting = guardCheckout();
    const pay = wallet === ExpressPayments.PayPal ? payWithPayPal : payWithGoogle;
    const setWalletAddresses = await pay(cart, showCartAlert);
    // A customer who has left the cart may have started another checkout.
    if (!setWalletAddresses || !isWaiting()) return;
    const start = await withWalletAddresses(cart, setWalletAddresses);
    if (start && isWaiting()) navigation.navigate('CheckoutModal', start);
    else await restoreOwnAddresses();
  }

  async function prepareAndCheckOut(wallet?: ExpressPayments) {
    // The customer has already seen the error.
    if (!(await flushLineChanges())) return;
    await syncDeliveryMethods();
    // The app may have been closed during a checkout with a wallet.
    await restoreOwnAddresses();
    await (wallet ? payFromCart(wallet) : checkOut());
  }

  const start = (wallet?: ExpressPayments) =>
    runOne(async () => {
      setInProgress(wallet ?? 'Checkout');
      await prepareAndCheckOut(wallet).finally(() => setInProgress(''));
    });

  return {
    inProgress,
    onCheckoutPress: () => start(),
    onPayPalPress: () => start(ExpressPayments.PayPal),
    onGooglePayPress: () => start(ExpressPayments.GooglePay),
  };
}
