import { services } from '@/core/http/services';
import { isRejection } from '@/core/http/serviceErrors';
import { withTimeout } from '@/core/withTimeout';
import { guardCustomer } from '@/core/session/guardCustomer';

/** How often the cart was changed. A read that began before the newest change tells of a cart that is no more. */
let changes = 0;
const onTheirWay = new Set<Promise<unknown>>();
let isStale = false;
let customer = guardCustomer();

/** The store may hold an old cart: nobody knows what has come of a change, or whoever has just signed in has another. */
export const isCartStale = (): boolean => isStale || customer.hasChanged();

/** Makes every read that was asked for before ask again: the cart has become another, such as by a placed order. */
export const invalidateCartReads = (): void => {
  changes += 1;
};

/** Whatever changes the cart is sent in here. It fails when there is no answer in time. */
export async function changeCart<Reply>(request: () => Promise<Reply>, timeoutMs?: number): Promise<Reply> {
  invalidateCartReads();
  // A change that was taken for lost may still arrive. What is being read then may not have it yet.
  const onLate = () => {
    invalidateCartReads();
    void services().getCartItems();
  };
  const answer = withTimeout(request(), { timeoutMs, onLate });
  onTheirWay.add(answer);
  try {
    return await answer;
  } catch (error) {
    isStale ||= !isRejection(error);
    throw error;
  } finally {
    onTheirWay.delete(answer);
  }
}

/** Whatever is read of the cart is asked for in here: it waits for changes, and is asked for again after a newer one. */
export async function readCart<Reply>(read: () => Promise<Reply>): Promise<Reply> {
  await Promise.allSettled(onTheirWay);
  const before = changes;
  const answer = withTimeout(read());
  await Promise.allSettled([answer]);
  return before === changes ? answer : readCart(read);
}

/** For a change that was made, if only the cart itself can tell how many there are now of each part. */
export const markCartStale = (): void => {
  isStale = true;
};

/** The whole cart has been read. */
export const markCartFresh = (): void => {
  isStale = false;
  customer = guardCustomer();
};
