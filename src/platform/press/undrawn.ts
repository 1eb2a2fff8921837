let isUndrawn = false;

/**
 * Call it when the customer has typed or pressed. A busy phone hands over several such events at once, and React draws what
 * comes of them only when all are through.
 */
export function noteUndrawn() {
  isUndrawn = true;
  queueMicrotask(() => {
    isUndrawn = false;
  });
}

/** Whether something came together with the event of this moment, and before it. */
export const isSomethingUndrawn = () => isUndrawn;
