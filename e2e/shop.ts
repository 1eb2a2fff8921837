import { addParts, type WantedPart } from '../backend/cart/addParts';
import type { start } from '../backend/start';

type BackEnd = Awaited<ReturnType<typeof start>>;
type Reply = Parameters<BackEnd['reply']>[0];

/** Controls the back end of a journey, and returns what it has received. */
export class Shop {
  constructor(readonly backEnd: BackEnd) {}

  /** Resets the back end to a named situation. `GET /__control/situations` lists them. */
  situation(name: Parameters<BackEnd['situation']>[0]) {
    this.backEnd.situation(name);
  }
  /** Adds parts to the cart of the current customer. */
  fillCart(parts: WantedPart[]) {
    const { visitor, world } = this.backEnd.state;
    addParts((visitor.customer ?? visitor).shoppingData!, world, parts);
  }
  /**
   * Sets the local time of all stores, and opens them around the clock. Same-day delivery is possible at noon, but not
   * in the evening.
   */
  setStoreTime(hour: number) {
    const { world } = this.backEnd.state;
    const difference = hour - new Date().getUTCHours();
    const ahead = Math.abs(difference) > 12 ? difference - 24 * Math.sign(difference) : difference;
    const timeZone = `Etc/GMT${ahead > 0 ? '-' : '+'}${Math.abs(ahead)}`; // the signs in these names are reversed
    const hours = Array.from({ length: 7 }, () => ({ open: '00:00', close: '24:00' }));
    world.stores = world.stores.map((store) => ({ ...store, timeZone, hours }));
  }
  endDeals() {
    this.backEnd.state.world.deals = [];
  }
  /** Ends the session on the back end. The next request comes from an unknown customer. */
  endSession() {
    const { state } = this.backEnd;
    state.visitor = {};
    state.sessions.remembered.clear();
    this.backEnd.expireSession();
  }
  /** Sets the next replies for a path. The path is a prefix, or a pattern with `*`. */
  reply(reply: Reply) {
    this.backEnd.reply(reply);
  }
  /** The requests for a path, in their order. */
  requests(path: string) {
    return this.backEnd.requests().filter((request) => request.path.includes(path));
  }
  /** The arguments of each call to a function of a vendor's SDK, such as "Tealium.trackView". */
  events(operation: string) {
    return this.backEnd
      .events()
      .filter((event) => `${event.vendor}.${event.operation}` === operation)
      .map((event) => event.args);
  }
}
