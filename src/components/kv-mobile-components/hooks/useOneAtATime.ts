import { useState } from 'react';

/**
 * Ignores presses while an earlier one is still being handled, so that a double tap can't order twice: `const
 * [runOne, isBusy] = useOneAtATime()`, then `onPress={() => runOne(save)}`.
 */
export function useOneAtATime() {
  const [isBusy, setIsBusy] = useState(false);
  const [runOne] = useState(() => {
    // A second press may come before the next render, so state alone isn't enough.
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
 * Ends an action that closes its screen: `return stayBusy()`. The screen may stay visible for a moment, and presses
 * stay ignored until it is gone.
 */
export const stayBusy = () => new Promise<never>(() => {});
