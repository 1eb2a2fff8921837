import { useEffect, useEffectEvent } from 'react';
import type { BackPlatform } from './types';

export const makeBackHook = (addBackListener: BackPlatform['addBackListener']) =>
  function useBackListener(...[listener, active = true]: Parameters<BackPlatform['useBackListener']>) {
    const press = useEffectEvent(listener);
    useEffect(() => (active ? addBackListener(() => press()) : undefined), [active]);
  };
