import { useCallback, useEffect, useRef, useState } from 'react';
import { SEARCH_DEBOUNCE_TIME } from '@/core/constants';

/** A value and its debounced copy. Later changes of `delay` are ignored. */
export function useDebouncedState<Value>(initialValue: Value, delay = SEARCH_DEBOUNCE_TIME) {
  const [value, setValue] = useState(initialValue);
  const [debouncedValue, setDebouncedValue] = useState(initialValue);
  const [firstDelay] = useState(delay);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const change = useCallback(
    (next: Value) => {
      setValue(() => next);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setDebouncedValue(() => next), firstDelay);
    },
    [firstDelay],
  );

  return [value, debouncedValue, change] as const;
}
