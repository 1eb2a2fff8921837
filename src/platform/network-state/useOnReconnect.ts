import { useEffect, useEffectEvent } from 'react';
import { onReconnect } from './onReconnect';

/** Calls `callback` each time the network returns after it was lost. */
export function useOnReconnect(callback: () => void): void {
  const notify = useEffectEvent(callback);
  useEffect(() => onReconnect(() => notify()), []);
}
