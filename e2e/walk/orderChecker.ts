import type { Order, World } from '../../backend/world/types';
import { describePurchase, type Facts, findDifferences } from './facts';

/** Compares what the app tells the customer about their orders with the orders in the back end. */
export class OrderChecker {
  private readonly contradictions: string[] = [];
  /** The number of orders before the walk. */
  private readonly oldOrderCount: number;
  /** The content of the screen each time that this phone sent an order. */
  private readonly sentScreens: Partial<Facts>[] = [];
  private readonly checkedPurchaseIds = new Set<string>();
  /** The orders that the app has confirmed to the customer. */
  private readonly confirmedOrderIds = new Set<string>();
  /** The app has said that it doesn't know whether the order was placed. */
  private isOutcomeUnknown = false;
  /** How many orders this phone had sent when the app last said that an order wasn't placed. */
  private sentBeforeRejection = 0;
  private ordersInFlight = 0;
  private hasChangedInFlight = false;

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

  onOrderSent(screen: Partial<Facts>, response: Promise<unknown>) {
    this.sentScreens.push(screen);
    this.ordersInFlight++;
    void response.finally(() => this.ordersInFlight--);
  }

  /** The app can't show what the other phone changes while an order is in flight. */
  onOtherPhoneActed() {
    this.hasChangedInFlight ||= this.ordersInFlight > 0;
  }

  /** Checks an alert, or the order number on the confirmation page. */
  onMessage(text: string) {
    const [numbers] = /(?<=^|Your order )\d{5,}( & \d+)*(?=$| was placed)/.exec(text) ?? [];
    const ids = numbers?.split(' & ') ?? [];
    for (const id of ids) this.confirmedOrderIds.add(id);
    // If the app doesn't know the outcome of its order, it may find the same order of the other phone.
    if (ids.some((id) => this.otherPhoneOrderIds.has(id)) && !this.isOutcomeUnknown)
      this.contradictions.push(`“${text}”, but the other phone has placed this order`);
    if (ids.length > 0 && !this.world.orders.some(({ orderId }) => ids.includes(orderId)))
      this.contradictions.push(`“${text}”, but there is no such order`);
    if (ids.length > 0) this.isOutcomeUnknown = false;
    if (text.includes('couldn’t find out whether your order')) this.isOutcomeUnknown = true;
    if (!text.includes('order wasn’t placed')) return;
    this.sentBeforeRejection = this.sentScreens.length;
    const unconfirmed = this.findUnconfirmedPurchases();
    if (unconfirmed.length > 0)
      this.contradictions.push(`“${text}”, but ${unconfirmed.join(', ')} was placed`);
  }

  /** Returns new contradictions: wrong messages, and orders that differ from the screen on which they were sent. */
  findContradictions(): string[] {
    const orders = this.getOrders().filter(({ purchaseId }) => !this.checkedPurchaseIds.has(purchaseId));
    for (const id of new Set(orders.map(({ purchaseId }) => purchaseId))) {
      this.checkedPurchaseIds.add(id);
      const purchase = describePurchase(
        orders.filter(({ purchaseId }) => purchaseId === id),
        this.world,
      );
      const differences = this.sentScreens.map((screen) => findDifferences(screen, purchase));
      if (!this.hasChangedInFlight && !differences.some((list) => list.length === 0))
        this.contradictions.push(
          `${id} differs from the screen: ${differences.at(-1)?.join(', ') ?? 'no order was sent'}`,
        );
      if (this.sentScreens.length > 0 && this.sentScreens.length === this.sentBeforeRejection)
        this.contradictions.push(`${id} was placed after the app had said that it wasn't`);
    }
    return this.contradictions.splice(0);
  }
}
