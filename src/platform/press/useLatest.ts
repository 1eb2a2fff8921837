import { useLayoutEffect, useRef } from 'react';

/**
 * A ref to the latest rendered value, for handlers that change it step by step. Each handler also has to set it, as a
 * busy phone may deliver several presses before the next render.
 */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
