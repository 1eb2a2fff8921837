import { useEffect, useState } from 'react';

/** What takes less doesn't cover anything: a flash would only startle. */
const QUIET_MS = 300;
/** A service that hangs must not lock the shop. */
const LONGEST_MS = 10_000;

/**
 * When to show a cover: from soon after the beginning until the end, but not for ever. One over a change stays until that
 * has ended.
 */
export function useIsCovered(isBusy: boolean, isChange = false): boolean {
  const [isCovered, setIsCovered] = useState(false);
  useEffect(() => {
    if (!isBusy) return;
    const timers = [setTimeout(() => setIsCovered(true), QUIET_MS)];
    if (!isChange) timers.push(setTimeout(() => setIsCovered(false), LONGEST_MS));
    return () => {
      timers.forEach(clearTimeout);
      setIsCovered(false);
    };
  }, [isBusy, isChange]);
  return isCovered;
}
