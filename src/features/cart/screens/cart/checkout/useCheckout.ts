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
import { tellOfNewVehicle } from '@/features/garage/state/tellOfNewVehicle';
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

/** Another address may do: the customer can go on to where it is given. */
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

/** A wallet may answer when its customer has left the cart, come back and gone on otherwise. */
const startCheckout = latestOnly();

function showRefusal({ genericError }: CartVerification, wallet?: ExpressPayments) {
  if (wallet) showAlert(`Cart Error: ${genericError}`);
  else showAlert('Cart Error: ', genericError);
}

/** The ways on to checkout. Each first asks the back end whether the cart can be bought as it is. */
export function useCheckout(
  setItemsErrors: (errors: VerificationErrors) => void,
  showCartAlert: (message: string, title?: string) => void,
) {
  const navigation = useNavigation();
  const [runOne] = useOneAtATime();
  const [inProgress, setInProgress] = useState<'' | 'Checkout' | ExpressPayments>('');
  // Nobody is locked in on a dead connection.
  usePreventRemove(useIsCovered(inProgress === 'Checkout'), () => {});

  /** Asks whether the cart can be bought as it is. If not, the customer learns why, and nothing comes of it. */
  async function verify(wallet?: ExpressPayments): Promise<CartVerification | undefined> {
    const verification = await verifyCartOrder();
    const { hasErrors, itemsErrors, isUnanswered } = verification;
    if (!navigation.isFocused()) return undefined;
    setItemsErrors(hasErrors ? itemsErrors : {});
    const mayGoOn = wallet !== ExpressPayments.GooglePay && allErrorsAreShippingRestrictions(itemsErrors);
    if (!hasErrors || mayGoOn) return verification;
    // It may not be the cart that is shown: another phone has bought it, or chosen a store that hasn't got the parts.
    if (!isUnanswered) void tellOfNewVehicle(fetchUserHeaderDetailsData());
    showRefusal(verification, wallet);
    return undefined;
  }

  /** To be called with each start. Tells later whether the customer still waits for what comes of it. */
  function watchStart() {
    const isLatest = startCheckout();
    const customer = guardCustomer();
    // Whoever was signed out meanwhile has left their cart behind.
    return () => isLatest() && navigation.isFocused() && !customer.hasChanged();
  }

  async function checkOut() {
    const { fullCartData: known } = getState().cart;
    const addressCheck = known ? checkKnownAddress(known) : undefined;
    const verification = await verify();
    const { fullCartData: cart } = getState().cart;
    if (!verification || !cart) return;
    report(cart);
    const isAwaited = watchStart();
    const start = await findCheckoutStart(cart, verification.hasErrors, addressCheck);
    if (isAwaited()) navigation.navigate('CheckoutModal', start);
  }

  async function payFromCart(wallet: ExpressPayments) {
    const verification = await verify(wallet);
    const { fullCartData: cart } = getState().cart;
    if (!verification || !cart) return;
    const isAwaited = watchStart();
    const pay = wallet === ExpressPayments.PayPal ? payWithPayPal : payWithGoogle;
    const setWalletAddresses = await pay(cart, showCartAlert);
    // Whoever has left the cart since may have gone on otherwise.
    if (!setWalletAddresses || !isAwaited()) return;
    const start = await withWalletAddresses(cart, setWalletAddresses);
    if (start && isAwaited()) navigation.navigate('CheckoutModal', start);
    else await restoreOwnAddresses();
  }

  async function begin(wallet?: ExpressPayments) {
    // A refusal was told already.
    if (!(await flushLineChanges())) return;
    await syncDeliveryMethods();
    // The app may have ended in the checkout of a wallet.
    await restoreOwnAddresses();
    await (wallet ? payFromCart(wallet) : checkOut());
  }

  const start = (wallet?: ExpressPayments) =>
    runOne(async () => {
      setInProgress(wallet ?? 'Checkout');
      await begin(wallet).finally(() => setInProgress(''));
    });

  return {
    inProgress,
    onCheckoutPress: () => start(),
    onPayPalPress: () => start(ExpressPayments.PayPal),
    onGooglePayPress: () => start(ExpressPayments.GooglePay),
  };
}
