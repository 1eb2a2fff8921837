/** No phone delays a press for longer. An older timestamp means that its touch events use another clock. */
const MAX_DELAY_MS = 5000;

/** The time of a press, by `performance.now()`. A busy phone delivers presses late. */
export function getPressTime(timestamp: number): number {
  const now = performance.now();
  return Math.abs(now - timestamp) < MAX_DELAY_MS ? timestamp : now;
}
