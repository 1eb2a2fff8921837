/*
 * Turns a paid cart into saved orders: it prices the cart, divides the payments, saves the orders,
 * lowers the gift card balances and records the purchase for rewards. It checks nothing itself, so
 * stock, addresses and payments must be checked before the call. The cart and checkout are cleared
 * last, because the steps before still read from them.
 */
import type { Context } from 'hono';
import { checkoutOf } from '../cart/checkout';
import { priceCart } from '../cart/priceCart';
import { deliveryDay } from '../catalogue/deliveryDay';
import { findMembership } from '../memberships/memberships';
import { chosenStore } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { shoppingDataOf } from '../server/sessions';
import { findProduct } from '../world/catalogue/products';
import { toCents, toDollars } from '../world/money';
import { recordPurchase } from '../world/rewards';
import type { CartLine, Order, Payment } from '../world/types';
import type { Purchase } from './purchase';

/**
 * Takes the payments of the whole purchase, not the parts per order, so a card that pays for two
 * orders is charged once with its full amount.
 */
const chargeGiftCards = (c: Context<RetailerEnv>, payments: Payment[]) => {
  for (const card of c.var.state.world.giftCards) {
    const payment = payments.find(({ accountNumber }) => accountNumber === card.number);
    // Subtracts in whole cents to avoid rounding errors of fractions: $25.10 less $10.05 is 2510 -
    // 1005 = 1505, so $15.05 is left.
    if (payment) card.balance = toDollars(toCents(card.balance) - toCents(payment.amount));
  }
};

/** Splits the payments among the orders: each order uses what the ones before it have left. */
const splitPayments = (payments: Payment[]) => {
  // These amounts live on between calls, so the returned function must be called exactly once per
  // order. With payments of $20 and $50 for orders of $30 and $40, the first order takes 20 and
  // 10, and the second takes the other 40.
  const remaining = payments.map(({ amount }) => toCents(amount));
  return (price: number): Payment[] => {
    let due = toCents(price);
    return payments.flatMap((payment, index) => {
      const amount = Math.min(due, remaining[index]!);
      due -= amount;
      remaining[index]! -= amount;
      // Makes a copy with the partial amount. The original payment must keep its full amount,
      // which `chargeGiftCards` needs afterwards. A payment that adds nothing to this order is
      // left out.
      return amount > 0 ? { ...payment, amount: toDollars(amount) } : [];
    });
  };
};

/** A purchase earns only one bonus, as the terms of the bonus say. */
const bonusOf = (cart: CartLine[]) => Math.max(...cart.map(({ sku }) => findProduct(sku)?.bonusReward ?? 0));

/** The customer's own account, or the one that a guest has entered. */
const findRewards = (c: Context<RetailerEnv>, { rewardsNumberEntered, rewardsLinkingId }: Purchase) =>
  c.var.session.customer?.rewards ??
  findMembership(c.var.state.world, { rewardsId: rewardsNumberEntered, rewardsLinkingId });

/** Saves the order and empties the cart. A purchase with pickup and delivery becomes two orders. */
export const placeOrder = (c: Context<RetailerEnv>, purchase: Purchase, payments: Payment[]): Order[] => {
  const { state, session } = c.var;
  const shoppingData = shoppingDataOf(session);
  const checkout = checkoutOf(shoppingData, state.world);
  const store = chosenStore(c);
  const { priceOf, lines, shipments } = priceCart(shoppingData, state.world);
  // One moment for the whole purchase, so two orders from the same cart have the same date and
  // count their delivery days from it.
  const date = new Date();
  const rewardsId = findRewards(c, purchase)?.rewardsId;
  // A `Set` keeps the order in which the ids first appear. The first one also becomes the
  // `purchaseId` that connects all orders of this purchase.
  const orderIds = [...new Set(shipments.map(({ orderId }) => orderId))];
  const payFor = splitPayments(payments);

  const toOrder = (orderId: string): Order => {
    // Pickup is recognized by the order id that the checkout set aside for the store. This decides
    // whether the order gets a store number or a shipping address.
    const isPickup = orderId === checkout.storeOrderId;
    const orderShipments = shipments.filter((shipment) => shipment.orderId === orderId);
    const price = priceOf(orderShipments);
    return {
      orderId,
      purchaseId: orderIds[0]!,
      profileId: session.customer?.profileId,
      kind: isPickup ? 'pickup' : 'shipToHome',
      date,
      storeNumber: isPickup ? store?.storeNumber : undefined,
      transactionNumber: orderId,
      rewardsId,
      billingAddress: checkout.billingAddress,
      shippingAddress: isPickup ? undefined : checkout.shippingAddress,
      shipments: orderShipments.map((shipment) => ({
        id: shipment.id,
        status: 'PROCESSING',
        deliveryDay: deliveryDay(shipment.lines, shipment.type, store, date),
        lines: shipment.lines.map((line) => ({ ...line, price: lines.get(line.id)! })),
        totalPrice: priceOf([shipment]).totalPrice,
      })),
      price,
      payments: payFor(price.totalPrice),
    };
  };
  const orders = orderIds.map(toOrder);
  state.world.orders.push(...orders);

  chargeGiftCards(c, payments);
  // Needs the cart for the bonus, so it must run before the cart is emptied.
  recordPurchase(state.world, orders, bonusOf(shoppingData.cart));

  shoppingData.cart = [];
  delete shoppingData.checkout;
  return orders;
};
