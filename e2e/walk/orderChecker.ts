import type { Order, World } from '../../backend/world/types';
import { comparePurchase } from './comparisons';
import type { SentOrder } from './phone';

/** Compares what the app tells the customer about their orders with the orders in the back end. */
export class OrderChecker {
  private readonly contradictions: string[] = [];
  /** The number of orders before the walk. */
  private readonly oldOrderCount: number;
  private readonly sentOrders: SentOrder[] = [];
  private readonly checkedPurchaseIds = new Set<string>();
  /** The orders that the app has confirmed to the customer. */
  private readonly confirmedOrderIds = new Set<string>();
  /** How many orders this phone had sent when the app last said that an order wasn't placed. */
  private sentBeforeRejection = 0;

  constructor(
    private readonly world: World,
    private readonly otherPhoneOrderIds: ReadonlySet<string> = new Set(),
  ) {
    this.oldOrderCount = world.orders.length;
  }

  /** The orders of this phone. */
  private getOrders(): Order[] {
    const newOrders = this.world.orders.slice(this.oldOrderCount);
    return newOrders.filter(({ orderId }) => !this.otherPhoneOrderIds.has(orderId));
  }

  /** The ids of placed purchases that the app hasn't confirmed to the customer. A purchase may have several orders. */
  findUnconfirmedPurchases(): string[] {
    const orders = this.getOrders();
    const confirmed = orders.filter(({ orderId }) => this.confirmedOrderIds.has(orderId));
    const confirmedIds = new Set(confirmed.map(({ purchaseId }) => purchaseId));
    return [...new Set(orders.map(({ purchaseId }) => purchaseId))].filter((id) => !confirmedIds.has(id));
  }

  onOrderSent(order: SentOrder) {
    this.sentOrders.push(order);
  }

  /** Checks an alert, or the order number on the confirmation page. */
  onMessage(text: string) {
    const [numbers] = /(?<=^|Your order )\d{5,}( & \d+)*(?=$| was placed)/.exec(text) ?? [];
    const ids = numbers?.split(' & ') ?? [];
    for (const id of ids) this.confirmedOrderIds.add(id);
    // Without an answer to its order, the app may find the same order of the other phone.
    const lastOrder = this.sentOrders.at(-1);
    const isUnanswered = !!lastOrder && !lastOrder.isAnswered;
    if (ids.some((id) => this.otherPhoneOrderIds.has(id)) && !isUnanswered)
      this.contradictions.push(`“${text}”, but the other phone has placed this order`);
    if (ids.length > 0 && !this.world.orders.some(({ orderId }) => ids.includes(orderId)))
      this.contradictions.push(`“${text}”, but there is no such order`);
    if (!text.includes('order wasn’t placed')) return;
    this.sentBeforeRejection = this.sentOrders.length;
    const unconfirmed = this.findUnconfirmedPurchases();
    if (unconfirmed.length > 0)
      this.contradictions.push(`“${text}”, but ${unconfirmed.join(', ')} was placed`);
  }

  /**
   * Returns new contradictions: wrong messages, and orders that differ from the screen on which they were sent. The app
   * can't see a remote change between its last read of the order and the placing, so such orders may differ.
   */
  findContradictions(lastRemoteChange: number): string[] {
    const orders = this.getOrders().filter(({ purchaseId }) => !this.checkedPurchaseIds.has(purchaseId));
    for (const id of new Set(orders.map(({ purchaseId }) => purchaseId))) {
      this.checkedPurchaseIds.add(id);
      const purchase = orders.filter(({ purchaseId }) => purchaseId === id);
      const differences = this.sentOrders.map(({ screen }) =>
        comparePurchase(screen, purchase, this.world).map(({ text }) => text),
      );
      const mayDiffer = this.sentOrders.some(({ readAt }) => readAt < lastRemoteChange);
      if (!mayDiffer && !differences.some((list) => list.length === 0))
        this.contradictions.push(
          `${id} differs from the screen: ${differences.at(-1)?.join(', ') ?? 'no order was sent'}`,
        );
      if (this.sentOrders.length > 0 && this.sentOrders.length === this.sentBeforeRejection)
        this.contradictions.push(`${id} was placed after the app had said that it wasn't`);
    }
    return this.contradictions.splice(0);
  }
}
