import { CommonActions } from '@react-navigation/native';
import { SCREENS, setCheckout, trackEvent } from '@/analytics';
import { trackMonetateEvent } from '@/analytics/personalisation/trackMonetateEvent';
import { refreshRewards, spendRewards } from '@/core/session/rewardsAccount';
import { dispatch } from '@/core/store/storeAccess';
import { invalidateCartReads } from '@/features/cart/api/cartRequests';
import { clearCart } from '@/features/cart/state/cartSlice';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { forgetOwnAddresses } from '../../api/orderAddresses';
import type { OrderConfirmationRouteParams } from '../../state/checkoutRoutes';
import { forgetPendingOrder } from '../../state/pendingOrder';

/** After an order was placed: the cart is empty, checkout closes, and the confirmation stands above the home tab. */
export function showConfirmation(params: OrderConfirmationRouteParams): void {
  void forgetPendingOrder();
  void forgetOwnAddresses();
  setCheckout(params.checkout);
  void trackMonetateEvent('purchase'); // while the cart still says what was bought
  invalidateCartReads();
  dispatch(clearCart());
  spendRewards(params.checkout.loyaltyCard?.appliedAmount ?? 0);
  refreshRewards();
  void trackMonetateEvent('cart');

  // By its bare name, which no checkout asks about: "Tab" would be a step back.
  appNavigationContainerRef.dispatch(CommonActions.navigate('HomeTab'));
  appNavigationContainerRef.navigate('OrderConfirmationModal', params);
  const { pageName, pageType, siteSection } = SCREENS.PaymentScreen;
  trackEvent(
    'completePurchaseCheckout',
    { customLinkName: `Complete Checkout | ${pageType}`, pageType, pageName, siteSection },
    false,
  );
}
