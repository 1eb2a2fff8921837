import { useLayoutEffect, useSyncExternalStore } from 'react';

/** The elements that cover the bottom of the screen, with their heights. */
const insets = new Set<{ height: number }>();
const listeners = new Set<() => void>();
const notify = () => listeners.forEach((listener) => listener());

/** Keeps notifications above an element of this height at the bottom of the screen. `Infinity` hides them. */
export function useNotificationInset(height: number) {
  useLayoutEffect(() => {
    if (!height) return;
    const inset = { height };
    insets.add(inset);
    notify();
    return () => {
      insets.delete(inset);
      notify();
    };
  }, [height]);
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const getLargest = () => Math.max(0, ...[...insets].map(({ height }) => height));

export const useLargestNotificationInset = () => useSyncExternalStore(subscribe, getLargest);
