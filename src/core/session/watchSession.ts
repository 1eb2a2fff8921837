import { countClearings } from '@/core/cookies/cookies';

/** Tells later whether the customer has signed out since: what was read for them must not come back then. */
export function watchSession() {
  const before = countClearings();
  return { isOver: () => countClearings() !== before };
}
