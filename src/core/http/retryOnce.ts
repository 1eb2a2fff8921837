import { getForegroundTime } from '@/core/foreground';
import { REQUEST_TIMEOUT_MS } from '@/core/withTimeout';
import { guardCustomer } from '@/core/session/guardCustomer';
import { wait } from '@/core/wait';
import { isRejection, isUnauthorized } from './serviceErrors';

const RETRY_DELAY_MS = 2000;

/** Retries once, unless the customer has changed. Only for reads that the shop can't do without, and for idempotent changes. */
export async function retryOnce<Reply>(request: () => Promise<Reply>): Promise<Reply> {
  const customer = guardCustomer();
  const startedAt = getForegroundTime();
  try {
    return await request();
  } catch (error) {
    // A rejected request would be rejected again. A 401 may not: the renewal of the session may have failed for a moment.
    if (isRejection(error) && !isUnauthorized(error)) throw error;
    // No second try when the first one has used up the time that a caller waits.
    if (getForegroundTime() + RETRY_DELAY_MS > startedAt + REQUEST_TIMEOUT_MS) throw error;
    if (!customer.hasChanged()) await wait(RETRY_DELAY_MS);
    if (customer.hasChanged()) throw error;
    return request();
  }
}
