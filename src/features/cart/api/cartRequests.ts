import { services } from '@/core/http/services';
import { isRejection } from '@/core/http/serviceErrors';
import { withTimeout } from '@/core/withTimeout';
import { guardCustomer } from '@/core/session/guardCustomer';

/** Goes up with each change of the cart. A read that began before the last change is out of date. */
let cartVersion = 0;
const changesInFlight = new Set<Promise<unknown>>();
let isStale = false;
let customer = guardCustomer();

/** The cart in the store may be stale: a change had no answer, or another customer has signed in. */
export const isCartStale = (): boolean => isStale || customer.hasChanged();

/** Makes every read in flight start again. Also needed after a placed order, which empties the cart. */
export const invalidateCartReads = (): void => {
  cartVersion += 1;
};

/** Every change of the cart is sent through here. Rejects when no answer comes in time. */
export async function changeCart<Reply>(request: () => Promise<Reply>, timeoutMs?: number): Promise<Reply> {
  invalidateCartReads();
  // A change may still succeed after its timeout. Reads in flight may have missed it.
  const onLate = () => {
    invalidateCartReads();
    void services().getCartItems();
  };
  const answer = withTimeout(request(), { timeoutMs, onLate });
  changesInFlight.add(answer);
  try {
    return await answer;
  } catch (error) {
    isStale ||= !isRejection(error);
    throw error;
  } finally {
    changesInFlight.delete(answer);
  }
}

/** Reads the cart once no change is in flight, and again if one was sent meanwhile. */
export async function readCart<Reply>(read: () => Promise<Reply>): Promise<Reply> {
  await Promise.allSettled(changesInFlight);
  const versionBefore = cartVersion;
  const answer = withTimeout(read());
  await Promise.allSettled([answer]);
  return versionBefore === cartVersion ? answer : readCart(read);
}

/** For a change that succeeded, but whose new quantities only the back end knows. */
export const markCartStale = (): void => {
  isStale = true;
};

/** Called when the whole cart has been read. */
export const markCartFresh = (): void => {
  isStale = false;
  customer = guardCustomer();
};
