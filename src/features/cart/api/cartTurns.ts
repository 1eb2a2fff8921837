import { connected } from '@/core/http/connections';
import { isRefused } from '@/core/http/serviceErrors';
import { inTime } from '@/core/inTime';

/** How often the cart was changed. A read that began before the newest change tells of a cart that is no more. */
let changes = 0;
const onTheirWay = new Set<Promise<unknown>>();
let isInDoubt = false;

/** A change was left without an answer, and the cart couldn't be read since. */
export const isCartInDoubt = (): boolean => isInDoubt;

/** Makes every read that was asked for before ask again: the cart has become another, such as by a placed order. */
export const overtakeCartReads = (): void => {
  changes += 1;
};

/** Whatever changes the cart is sent in here. It fails when there is no answer in time. */
export async function changeCart<Reply>(request: () => Promise<Reply>, patienceMs?: number): Promise<Reply> {
  overtakeCartReads();
  // A change that was taken for lost may still arrive, and then the customer should see it.
  const answer = inTime(request(), { patienceMs, onLate: () => void connected().getCartItems() });
  onTheirWay.add(answer);
  try {
    return await answer;
  } catch (error) {
    isInDoubt ||= !isRefused(error);
    throw error;
  } finally {
    onTheirWay.delete(answer);
  }
}

/** Whatever is read of the cart is asked for in here: it waits for changes, and is asked for again after a newer one. */
export async function readCart<Reply>(read: () => Promise<Reply>): Promise<Reply> {
  await Promise.allSettled(onTheirWay);
  const before = changes;
  const answer = inTime(read());
  await Promise.allSettled([answer]);
  return before === changes ? answer : readCart(read);
}

/** The whole cart has been read. */
export const endDoubt = (): void => {
  isInDoubt = false;
};
