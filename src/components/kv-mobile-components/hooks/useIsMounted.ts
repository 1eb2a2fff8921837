import { useCallback, useEffect, useRef } from 'react';

/** Returns a function that tells, after an await, whether the component is still mounted. */
export function useIsMounted(): () => boolean {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => isOpen.current, []);
}
