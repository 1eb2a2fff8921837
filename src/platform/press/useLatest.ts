import { useLayoutEffect, useRef } from 'react';

/**
 * What is shown, for presses that count on from it. Each sets it as well: on a busy phone several come before the first is
 * drawn.
 */
export function useLatest<Value>(shown: Value) {
  const newest = useRef(shown);
  useLayoutEffect(() => {
    newest.current = shown;
  });
  return newest;
}
