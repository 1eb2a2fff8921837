import { getForegroundTime } from '@/core/foreground';
import { REQUEST_TIMEOUT_MS } from '@/core/withTimeout';
import { guardCustomer } from '@/core/session/guardCustomer';
import { wait } from '@/core/wait';
import { isRejection, isUnauthorized } from './serviceErrors';

const PAUSE_MS = 2000;

/**
 * Repeats what has failed once: a read on which the whole shop depends, or a change that does no harm when it is made
 * twice. Not for the next customer, though.
 */
export async function retryOnce<Reply>(request: () => Promise<Reply>): Promise<Reply> {
  const customer = guardCustomer();
  const startedAt = getForegroundTime();
  try {
    return await request();
  } catch (error) {
    // The same question would get the same answer, unless only the renewal of an expired session was lost.
    if (isRejection(error) && !isUnauthorized(error)) throw error;
    // Whoever has waited for all of the first try isn't made to wait for another.
    if (getForegroundTime() + PAUSE_MS > startedAt + REQUEST_TIMEOUT_MS) throw error;
    if (!customer.hasChanged()) await wait(PAUSE_MS);
    if (customer.hasChanged()) throw error;
    return request();
  }
}
