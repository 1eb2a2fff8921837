/**
 * Runs what it is given, unless something that it was given before still runs: a second press must not order twice.
 * In components, `useOneAtATime` keeps one.
 */
export function oneAtATime() {
  let isRunning = false;
  return async (action: () => Promise<unknown>): Promise<void> => {
    if (isRunning) return;
    isRunning = true;
    try {
      await action();
    } finally {
      isRunning = false;
    }
  };
}
