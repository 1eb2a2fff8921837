import type { Order, World } from '../../backend/world/types';
import { describePurchase, type Facts, findDifferences } from './facts';

/** Holds what the customer is told of their orders against what has become of them. */
export class Truth {
  private readonly lies: string[] = [];
  private readonly first: number;
  /** What was on the screen as each order left this phone. */
  private readonly sent: Partial<Facts>[] = [];
  private readonly checked = new Set<string>();
  private readonly told = new Set<string>();
  private isInDoubt = false;
  /** How many were sent when the customer last heard that theirs wasn't placed. */
  private denied = 0;

  constructor(
    private readonly world: World,
    private readonly boughtElsewhere: ReadonlySet<string> = new Set(),
  ) {
    this.first = world.orders.length;
  }

  private getOwn(): Order[] {
    return this.world.orders.slice(this.first).filter(({ orderId }) => !this.boughtElsewhere.has(orderId));
  }

  /** Purchases that nobody has told the customer of. */
  findUntold() {
    const own = this.getOwn();
    const told = new Set(own.filter(({ orderId }) => this.told.has(orderId)).map((one) => one.purchaseId));
    return [...new Set(own.map(({ purchaseId }) => purchaseId))].filter((id) => !told.has(id));
  }

  send(shown: Partial<Facts>) {
    this.sent.push(shown);
  }

  /** Takes what has just come on the screen: an alert, or the number on the page that says thanks. */
  hear(text: string) {
    const [numbers] = /(?<=^|Your order )\d{5,}( & \d+)*(?=$| was placed)/.exec(text) ?? [];
    const ids = numbers?.split(' & ') ?? [];
    for (const id of ids) this.told.add(id);
    // Where both phones have sent the same order, this one can't know whose press has placed it.
    if (ids.some((id) => this.boughtElsewhere.has(id)) && !this.isInDoubt)
      this.lies.push(`“${text}”, but another phone has bought it`);
    if (ids.length > 0 && !this.world.orders.some(({ orderId }) => ids.includes(orderId)))
      this.lies.push(`“${text}”, but there is no such order`);
    if (ids.length > 0) this.isInDoubt = false;
    if (text.includes('couldn’t find out whether your order')) this.isInDoubt = true;
    if (!text.includes('order wasn’t placed')) return;
    this.denied = this.sent.length;
    if (this.findUntold().length > 0) this.lies.push(`“${text}”, but ${this.findUntold().join(', ')} was`);
  }

  /** What the customer has heard of orders that isn't so, and orders that aren't what was on the screen. */
  findLies() {
    const own = this.getOwn().filter(({ purchaseId }) => !this.checked.has(purchaseId));
    for (const id of new Set(own.map(({ purchaseId }) => purchaseId))) {
      this.checked.add(id);
      const placed = describePurchase(
        own.filter(({ purchaseId }) => purchaseId === id),
        this.world,
      );
      const differences = this.sent.map((shown) => findDifferences(shown, placed));
      if (!differences.some((one) => one.length === 0))
        this.lies.push(`${id} isn't what was shown: ${differences.at(-1)?.join(', ') ?? 'nothing was sent'}`);
      if (this.sent.length > 0 && this.sent.length === this.denied)
        this.lies.push(`${id} came after the customer had heard that it wasn't placed`);
    }
    return this.lies.splice(0);
  }
}
