import { useState } from 'react';
import { oneAtATime } from '@/core/oneAtATime';

/**
 * For whatever a press starts: `const [runOne, isBusy] = useOneAtATime()`, then `onPress={() => runOne(save)}`. A press is
 * ignored while the action of an earlier one runs.
 */
export function useOneAtATime() {
  const [isBusy, setIsBusy] = useState(false);
  const [runOne] = useState(() => {
    const run = oneAtATime();
    return (action: () => Promise<unknown>) =>
      run(async () => {
        setIsBusy(true);
        await action().finally(() => setIsBusy(false));
      });
  });
  return [runOne, isBusy] as const;
}

/**
 * `return stayBusy()` ends an action that closes its screen. That may take a moment, or wait until the customer is back, and
 * nobody should press again meanwhile.
 */
export const stayBusy = () => new Promise<never>(() => {});
