/*
 * Builds a hook that treats each press as handled while it is active.
 */
import { useEffect, useEffectEvent } from 'react';
import type { BackPlatform } from './types';

export const makeBackHook = (addBackListener: BackPlatform['addBackListener']) =>
  function useBackListener(...[onBack, active = true]: Parameters<BackPlatform['useBackListener']>) {
    const press = useEffectEvent(() => {
      onBack();
      return true;
    });
    // A new `onBack` doesn't subscribe again, so the listener keeps its place in the order.
    useEffect(() => (active ? addBackListener(() => press()) : undefined), [active]);
  };
