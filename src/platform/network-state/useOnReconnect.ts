import { useEffect, useEffectEvent } from 'react';
import { onReconnect } from './onReconnect';

/** Each time the network is back after it was lost, as long as the component is there. */
export function useOnReconnect(onReturn: () => void): void {
  const goOn = useEffectEvent(onReturn);
  useEffect(() => onReconnect(() => goOn()), []);
}
