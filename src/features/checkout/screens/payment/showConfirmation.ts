import { CommonActions } from '@react-navigation/native';
import { SCREENS, setCheckout, trackEvent } from '@/analytics';
import { trackMonetateEvent } from '@/analytics/personalisation/trackMonetateEvent';
import { refreshRewards, deductRewards } from '@/core/session/rewardsAccount';
import { dispatch } from '@/core/store/storeAccess';
import { invalidateCartReads } from '@/features/cart/api/cartRequests';
import { clearCart } from '@/features/cart/state/cartSlice';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { forgetOwnAddresses } from '../../api/orderAddresses';
import type { OrderConfirmationRouteParams } from '../../state/checkoutRoutes';
import { forgetPendingOrder } from '../../state/pendingOrder';

/**
 * Call this when the order is placed: it empties the cart, closes the checkout and opens the confirmation above the
 * home tab.
 */
export function showConfirmation(params: OrderConfirmationRouteParams): void {
  void forgetPendingOrder();
  void forgetOwnAddresses();
  setCheckout(params.checkout);
  void trackMonetateEvent('purchase'); // needs the items, so it runs before `clearCart`
  invalidateCartReads();
  dispatch(clearCart());
  deductRewards(params.checkout.loyaltyCard?.appliedAmount ?? 0);
  refreshRewards();
  void trackMonetateEvent('cart');

  // "HomeTab" is a nested route, so the checkout's `usePreventRemove` doesn't block it. It would block "Tab".
  appNavigationContainerRef.dispatch(CommonActions.navigate('HomeTab'));
  appNavigationContainerRef.navigate('OrderConfirmationModal', params);
  const { pageName, pageType, siteSection } = SCREENS.PaymentScreen;
  trackEvent(
    'completePurchaseCheckout',
    { customLinkName: `Complete Checkout | ${pageType}`, pageType, pageName, siteSection },
    false,
  );
}
