import { services } from '@/core/http/services';
import { createQueue } from '@/core/createQueue';

let changes = 0;
const enqueue = createQueue();

/** Tells later whether another store was chosen since: what was asked for before may name the former one. */
export function watchStore() {
  const before = changes;
  return () => changes !== before;
}

/**
 * Changes the preferred store. `change` sends the request and writes the cookie and, after it, the slice: whatever loads
 * again because of the slice then carries the cookie. Changes wait for each other, and a page header that was asked for
 * before the newest one leaves the store alone.
 */
export const changeStore = <Result>(change: () => Promise<Result>): Promise<Result> =>
  enqueue(async () => {
    changes += 1;
    try {
      return await change();
    } finally {
      changes += 1;
      // Also after a failure, which doesn't tell whether the store was changed.
      void services().fetchUserHeaderDetailsData();
    }
  });
