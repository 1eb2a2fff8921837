import { services } from '@/core/http/services';
import { createQueue } from '@/core/createQueue';

let changes = 0;
const enqueue = createQueue();

/**
 * Create a guard before a request. Afterwards it tells whether the preferred store was changed meanwhile, so that the
 * answer may name the old one.
 */
export function guardStore() {
  const before = changes;
  return () => changes !== before;
}

/**
 * Runs changes of the preferred store one at a time. `change` sends the request, then writes the cookie, then updates
 * the slice: requests that the slice triggers need the new cookie. A page header that was requested before the latest
 * change doesn't touch the store.
 */
export const changeStore = <Result>(change: () => Promise<Result>): Promise<Result> =>
  enqueue(async () => {
    changes += 1;
    try {
      return await change();
    } finally {
      changes += 1;
      // Also needed after a failure, because the store may still have been changed.
      void services().fetchUserHeaderDetailsData();
    }
  });
