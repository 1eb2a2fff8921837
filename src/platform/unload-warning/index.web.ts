import { useEffect } from 'react';
import type { UnloadWarningPlatform } from './types';

const askFirst = (event: Event) => event.preventDefault();

export const useUnloadWarning: UnloadWarningPlatform['useUnloadWarning'] = (active) => {
  useEffect(() => {
    if (!active) return;
    globalThis.addEventListener('beforeunload', askFirst);
    return () => globalThis.removeEventListener('beforeunload', askFirst);
  }, [active]);
};
