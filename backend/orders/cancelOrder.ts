import type { Session } from '../server/sessions';
import { toCents, toDollars } from '../world/money';
import { revertPurchase } from '../world/rewards';
import type { Order, World } from '../world/types';
import { isCancellable } from './orderReply';

/** An order that the caller may change: an own one, or one that they have looked up. */
export const findOwnOrder = ({ orders }: World, { customer, foundOrderIds }: Session, orderId: string) =>
  orders.find(
    (order) =>
      order.orderId === orderId &&
      ((customer && order.profileId === customer.profileId) || foundOrderIds?.has(orderId)),
  );

const isCancelled = ({ shipments }: Order) => shipments.every(({ status }) => status === 'CANCELLED');

/** Gift cards are refunded once the whole order is cancelled, rewards once all orders of the purchase are. */
const refund = (world: World, order: Order) => {
  if (!isCancelled(order)) return;
  for (const card of world.giftCards) {
    const payment = order.payments.find(({ accountNumber }) => accountNumber === card.number);
    if (payment) card.balance = toDollars(toCents(card.balance) + toCents(payment.amount));
  }
  const purchase = world.orders.filter(({ purchaseId }) => purchaseId === order.purchaseId);
  if (purchase.every(isCancelled)) revertPurchase(world, purchase, new Date());
};

/** Cancels one shipment, or all that are left. False if one of them can't be cancelled any more. */
export const cancelShipments = (world: World, order: Order, shipmentId?: string): boolean => {
  const shipments = order.shipments.filter(
    ({ id, status }) => status !== 'CANCELLED' && (!shipmentId || id === shipmentId),
  );
  if (shipments.length === 0 || !shipments.every(isCancellable)) return false;
  for (const shipment of shipments) shipment.status = 'CANCELLED';
  refund(world, order);
  return true;
};
