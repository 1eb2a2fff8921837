import { useEffect, useState } from 'react';

/** Shorter waits show no overlay, because it would only flash. */
const QUIET_MS = 300;
/** A service that hangs must not block the app. */
const LONGEST_MS = 10_000;

/**
 * Whether to show a loading overlay. It appears after a short delay and disappears after a maximum time, except
 * during a change, which it covers to the end.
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
