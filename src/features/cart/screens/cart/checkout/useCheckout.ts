import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { trackEvent } from '@/analytics';
import { logAppsFlyerEvent } from '@/analytics/consent/appsFlyer';
import { parseCartData } from '@/analytics/payloads/cartPayload';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { watchSession } from '@/core/session/watchSession';
import { getState } from '@/core/store/storeAccess';
import { type CartVerification, verifyCartOrder } from '@/features/cart/api/cartApi';
import type { FullCartData } from '@/features/cart/state/cartRecords';
import { finishLineChanges } from '@/features/cart/state/lineChanges';
import type { VerificationErrors } from '@/features/cart/state/lineErrors';
import { enterWallet, leaveWallet } from '@/features/checkout/api/ownAddress';
import { tellOfNewVehicle } from '@/features/garage/state/tellOfNewVehicle';
import { whenClosed } from '@/navigation/whenClosed';
import { ExpressPayments } from '@/features/checkout/state/checkoutRecords';
import { showAlert } from '@/platform/alert';
import { checkKnownAddress, findCheckoutStart } from './findCheckoutStart';
import { payWithGoogle } from './payWithGoogle';
import { payWithPayPal } from './payWithPayPal';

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

  async function begin(wallet?: ExpressPayments) {
    // A refusal was told already.
    if (!(await finishLineChanges())) return;
    // The app may have ended in the checkout of a wallet.
    await leaveWallet();
    const { fullCartData: cart } = getState().cart;
    const addressCheck = cart && !wallet ? checkKnownAddress(cart) : undefined;
    const verification = await verifyCartOrder();
    const { hasErrors, itemsErrors, isUnanswered } = verification;
    if (!navigation.isFocused()) return;
    setItemsErrors(hasErrors ? itemsErrors : {});
    const mayGoOn = wallet !== ExpressPayments.GooglePay && allErrorsAreShippingRestrictions(itemsErrors);
    if (hasErrors && !mayGoOn) {
      // It may not be the cart that is shown: another phone has bought it, or chosen a store that hasn't got the parts.
      if (!isUnanswered) void tellOfNewVehicle(fetchUserHeaderDetailsData());
      return showRefusal(verification, wallet);
    }

    const { fullCartData } = getState().cart;
    if (!fullCartData) return;
    if (!wallet) report(fullCartData);
    const session = watchSession();
    const start =
      wallet === ExpressPayments.PayPal
        ? await payWithPayPal(fullCartData, showCartAlert)
        : wallet === ExpressPayments.GooglePay
          ? await payWithGoogle(fullCartData, showCartAlert)
          : await findCheckoutStart(fullCartData, hasErrors, addressCheck);
    // Whoever was signed out meanwhile has left their cart behind.
    if (start && navigation.isFocused() && !session.isOver()) navigation.navigate('CheckoutModal', start);
    if (!wallet || session.isOver()) return;
    void enterWallet(fullCartData);
    whenClosed('CheckoutModal', () => void leaveWallet());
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
