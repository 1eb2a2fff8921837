import type { Context } from 'hono';
import { checkoutOf } from '../cart/checkout';
import { priceCart } from '../cart/priceCart';
import { deliveryDay } from '../catalogue/deliveryDay';
import { findMembership } from '../memberships/memberships';
import { chosenStore } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { belongingsOf } from '../server/sessions';
import { toCents, toDollars } from '../world/money';
import { countOrder } from '../world/rewards';
import type { Order, Payment } from '../world/types';
import type { Purchase } from './purchase';

/** What gift cards have paid is no longer on them. */
const chargeGiftCards = (c: Context<RetailerEnv>, payments: Payment[]) => {
  for (const card of c.var.state.world.giftCards) {
    const payment = payments.find(({ accountNumber }) => accountNumber === card.number);
    if (payment) card.balance = toDollars(toCents(card.balance) - toCents(payment.amount));
  }
};

/** A customer's own account, or the one that a guest has named. */
const findRewards = (c: Context<RetailerEnv>, { rewardsNumberEntered, rewardsLinkingId }: Purchase) =>
  c.var.session.customer?.rewards ??
  findMembership(c.var.state.world, { rewardsId: rewardsNumberEntered, rewardsLinkingId });

/** Puts the order into the books, and empties the cart. One purchase is an order to pick up, one to send, or both. */
export const placeOrder = (c: Context<RetailerEnv>, given: Purchase, payments: Payment[]): Order[] => {
  const { state, session } = c.var;
  const belongings = belongingsOf(session);
  const checkout = checkoutOf(belongings, state.world);
  const store = chosenStore(c);
  const { price, lines, shipments } = priceCart(belongings, state.world);
  const date = new Date();
  const rewardsId = findRewards(c, given)?.rewardsId;

  const toOrder = (orderId: string): Order => {
    const isPickup = orderId === checkout.storeOrderId;
    return {
      orderId,
      profileId: session.customer?.profileId,
      kind: isPickup ? 'pickup' : 'shipToHome',
      date,
      storeNumber: isPickup ? store?.storeNumber : undefined,
      transactionNumber: orderId,
      rewardsId,
      billingAddress: checkout.billingAddress,
      shippingAddress: isPickup ? undefined : checkout.shippingAddress,
      shipments: shipments
        .filter((shipment) => shipment.orderId === orderId)
        .map((shipment) => ({
          id: shipment.id,
          status: 'PROCESSING',
          deliveryDay: deliveryDay(shipment.type, store, date),
          lines: shipment.lines.map((line) => ({ ...line, price: lines.get(line.id)! })),
        })),
      price,
      payments,
    };
  };
  const orders = [...new Set(shipments.map(({ orderId }) => orderId))].map(toOrder);
  state.world.orders.push(...orders);

  chargeGiftCards(c, payments);
  countOrder(state.world, orders[0]!);

  belongings.cart = [];
  delete belongings.checkout;
  return orders;
};
