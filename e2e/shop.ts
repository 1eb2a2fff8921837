import { addParts, type WantedPart } from '../backend/cart/addParts';
import type { start } from '../backend/start';

type BackEnd = Awaited<ReturnType<typeof start>>;
type Reply = Parameters<BackEnd['reply']>[0];

/** The back end behind a journey: what it shall answer, and what reached it. */
export class Shop {
  constructor(readonly backEnd: BackEnd) {}

  /** Starts anew in a named situation; `GET /__control/situations` lists them. */
  situation(name: Parameters<BackEnd['situation']>[0]) {
    this.backEnd.situation(name);
  }
  /** Puts parts into the cart of whoever opens the shop next. */
  fillCart(parts: WantedPart[]) {
    const { visitor, world } = this.backEnd.state;
    addParts((visitor.customer ?? visitor).belongings!, world, parts);
  }
  /**
   * In all stores it is this hour, and none ever closes, not even for Christmas. What is ordered at noon can still come
   * today, and in the evening no more.
   */
  makeIt(hour: number) {
    const { world } = this.backEnd.state;
    const apart = hour - new Date().getUTCHours();
    const ahead = Math.abs(apart) > 12 ? apart - 24 * Math.sign(apart) : apart;
    const timeZone = `Etc/GMT${ahead > 0 ? '-' : '+'}${Math.abs(ahead)}`; // these names count the other way round
    const hours = Array.from({ length: 7 }, () => ({ open: '00:00', close: '24:00' }));
    world.stores = world.stores.map((store) => ({ ...store, timeZone, hours }));
  }
  /** From now on nothing costs less together. */
  endDeals() {
    this.backEnd.state.world.deals = [];
  }
  /** Ends the session of a member. The next call is a stranger's. */
  endSession() {
    const { state } = this.backEnd;
    state.visitor = {};
    state.sessions.remembered.clear();
    this.backEnd.expireSession();
  }
  /** Decides the next replies of a path (a prefix, or with `*` inside). */
  reply(reply: Reply) {
    this.backEnd.reply(reply);
  }
  /** The requests of a path, in the order in which they came. */
  requests(path: string) {
    return this.backEnd.requests().filter((request) => request.path.includes(path));
  }
  /** What was handed to a vendor's operation, such as "Tealium.trackView", call by call. */
  events(operation: string) {
    return this.backEnd
      .events()
      .filter((event) => `${event.vendor}.${event.operation}` === operation)
      .map((event) => event.args);
  }
}
