import { watchSession } from '@/core/session/watchSession';
import { isRefused, isUnauthorized } from './serviceErrors';

const PAUSE_MS = 2000;

/**
 * Repeats a read that has failed once, for what the whole shop depends on, or a change that does no harm when it is made
 * twice. Not for the next customer, though.
 */
export async function readTwice<Reply>(read: () => Promise<Reply>): Promise<Reply> {
  const session = watchSession();
  try {
    return await read();
  } catch (error) {
    // The same question would get the same answer, unless only the renewal of an expired session was lost.
    if (isRefused(error) && !isUnauthorized(error)) throw error;
    if (!session.isOver()) await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    if (session.isOver()) throw error;
    return read();
  }
}
