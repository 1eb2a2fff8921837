/** No phone is busy for longer. A press that seems older goes by another clock, and would count as early for ever. */
const MAX_DELAY_MS = 5000;

/** When the customer has pressed, by `performance.now()`: a busy phone hands presses over late. */
export function getPressTime(timestamp: number): number {
  const now = performance.now();
  return Math.abs(now - timestamp) < MAX_DELAY_MS ? timestamp : now;
}
