import { useEffect, useEffectEvent } from 'react';
import { onNetworkReturn } from './onNetworkReturn';

/** Each time the network is back after it was lost, as long as the component is there. */
export function useNetworkReturn(onReturn: () => void): void {
  const goOn = useEffectEvent(onReturn);
  useEffect(() => onNetworkReturn(() => goOn()), []);
}
