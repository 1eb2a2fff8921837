import { getAwakeTime } from '@/core/absence';
import { PATIENCE_MS } from '@/core/inTime';
import { watchSession } from '@/core/session/watchSession';
import { wait } from '@/core/wait';
import { isRefused, isUnauthorized } from './serviceErrors';

const PAUSE_MS = 2000;

/**
 * Repeats what has failed once: a read on which the whole shop depends, or a change that does no harm when it is made
 * twice. Not for the next customer, though.
 */
export async function tryTwice<Reply>(request: () => Promise<Reply>): Promise<Reply> {
  const session = watchSession();
  const startedAt = getAwakeTime();
  try {
    return await request();
  } catch (error) {
    // The same question would get the same answer, unless only the renewal of an expired session was lost.
    if (isRefused(error) && !isUnauthorized(error)) throw error;
    // Whoever has waited for all of the first try isn't made to wait for another.
    if (getAwakeTime() + PAUSE_MS > startedAt + PATIENCE_MS) throw error;
    if (!session.isOver()) await wait(PAUSE_MS);
    if (session.isOver()) throw error;
    return request();
  }
}
