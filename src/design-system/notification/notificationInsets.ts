import { useLayoutEffect, useSyncExternalStore } from 'react';

/** What covers the lower part of the screen, each with its height. */
const covers = new Set<{ height: number }>();
const listeners = new Set<() => void>();
const notify = () => listeners.forEach((listener) => listener());

/** Keeps notifications above what is pinned to the bottom of the screen. With an infinite height it hides them. */
export function useNotificationInset(height: number) {
  useLayoutEffect(() => {
    if (!height) return;
    const cover = { height };
    covers.add(cover);
    notify();
    return () => {
      covers.delete(cover);
      notify();
    };
  }, [height]);
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const getHighest = () => Math.max(0, ...[...covers].map(({ height }) => height));

export const useLargestNotificationInset = () => useSyncExternalStore(subscribe, getHighest);
