import { useCallback, useEffect, useRef } from 'react';

/** For whatever waits for an answer: what it returns tells afterwards whether the component is still there. */
export function useIsOpen(): () => boolean {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => isOpen.current, []);
}
