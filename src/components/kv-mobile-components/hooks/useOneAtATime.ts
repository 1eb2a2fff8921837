import { useState } from 'react';

/**
 * For whatever a press starts: `const [runOne, isBusy] = useOneAtATime()`, then `onPress={() => runOne(save)}`. A press is
 * ignored while the action of an earlier one runs: a second one must not order twice.
 */
export function useOneAtATime() {
  const [isBusy, setIsBusy] = useState(false);
  const [runOne] = useState(() => {
    // By the second press the component may not have been drawn again.
    let isRunning = false;
    return async (action: () => Promise<unknown>): Promise<void> => {
      if (isRunning) return;
      isRunning = true;
      setIsBusy(true);
      try {
        await action();
      } finally {
        isRunning = false;
        setIsBusy(false);
      }
    };
  });
  return [runOne, isBusy] as const;
}

/**
 * `return stayBusy()` ends an action that closes its screen. That may take a moment, or wait until the customer is back, and
 * nobody should press again meanwhile.
 */
export const stayBusy = () => new Promise<never>(() => {});
