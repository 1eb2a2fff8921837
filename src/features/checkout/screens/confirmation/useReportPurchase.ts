/*
 * Sends a placed order to the analytics and then empties the data that was collected for it. The
 * hook starts this when the order number appears or changes. Collected cart, checkout and
 * persistent items are read first, combined with the order into one payload, and cleared last.
 */
import { useEffect, useEffectEvent } from 'react';
import {
  getCartData,
  getCheckout,
  getCheckoutData,
  SCREENS,
  setCartData,
  setCheckout,
  setCheckoutData,
  trackScreen,
} from '@/analytics';
import { logAppsFlyerEvent } from '@/analytics/consent/appsFlyer';
import { createOrderConfrimationInfo } from '@/analytics/payloads/orderConfirmationInfo';
import { cleanAllPersistentCartItems, getAllPersistentCartItems } from '@/features/cart/state/persistentCart';
import type { OrderConfirmationRouteParams, PaymentMethod } from '../../state/checkoutRoutes';

/**
 * CREDIT_CARD is left out because its name comes from the card type. The Record type makes a newly
 * added payment method a compile error until it gets a name here.
 */
const methodNames: Record<Exclude<PaymentMethod, 'CREDIT_CARD'>, string> = {
  LOYALTY: 'Rewards Redemption',
  PAYPAL: 'PayPal',
  APPLEPAY: 'Apple Pay',
  GOOGLEPAY: 'Google Pay',
};

/** How the order was paid, such as "VISA:Gift Cards". */
function getPaymentType({
  selectedPaymentMethod: method,
  cardType,
  checkout,
}: Pick<OrderConfirmationRouteParams, 'selectedPaymentMethod' | 'cardType' | 'checkout'>): string {
  const name = method === 'CREDIT_CARD' ? (cardType ?? 'NO CARD PROVIDER') : methodNames[method];
  // Returns early so that a loyalty card can't add "Rewards Redemption" a second time.
  if (method === 'LOYALTY') return name;
  // Falsy parts are dropped, including a discount of 0. PayPal with a loyalty card and no gift
  // card gives "PayPal:Rewards Redemption".
  return [
    name,
    checkout.summary.giftCardDiscount && 'Gift Cards',
    checkout.loyaltyCard && 'Rewards Redemption',
  ]
    .filter(Boolean)
    .join(':');
}

async function report(order: OrderConfirmationRouteParams) {
  // Kept in a variable because the product quantity is needed again for the second event.
  const checkoutData = getCheckoutData();
  const info = createOrderConfrimationInfo(
    getCartData(),
    checkoutData,
    getCheckout(),
    getPaymentType(order),
    await getAllPersistentCartItems(),
  );
  void trackScreen(SCREENS.OrderConfirmationScreen, info);
  const { subTotal, total } = order.checkout.summary;
  void logAppsFlyerEvent('af_purchase', {
    af_revenue: subTotal,
    af_price: total,
    af_quantity: checkoutData?.productQuantitySum ?? 0,
    af_order_id: order.orderNumber,
  });
  // Clearing must come after the payload is built, or the report would lack its data. If building
  // it throws, these lines are not reached and the data stays.
  setCartData(null);
  setCheckoutData(null);
  setCheckout(null);
  await cleanAllPersistentCartItems();
}

/** Reports each order once, even if other params of the route change. */
export function useReportPurchase(order: OrderConfirmationRouteParams): void {
  // A failed report is swallowed, so it can't disturb the confirmation. The effect event reads the
  // latest order without making it a dependency.
  const reportOrder = useEffectEvent(() => void report(order).catch(() => {}));
  const { orderNumber } = order;
  useEffect(() => reportOrder(), [orderNumber]);
}
