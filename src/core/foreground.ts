import { addAppStateListener, getAppState } from '@/platform/app-state';

let absences = 0;
let awayMs = 0;
let leftAt: number | undefined;

addAppStateListener((state) => {
  if (state === 'background' && leftAt === undefined) {
    absences += 1;
    leftAt = performance.now();
  } else if (state === 'active' && leftAt !== undefined) {
    awayMs += performance.now() - leftAt;
    leftAt = undefined;
  }
});

/** A clock that stands still while the customer is in another app: that isn't time in which they wait. */
export const getForegroundTime = (): number => (leftAt ?? performance.now()) - awayMs;

/** Tells later whether the customer is or was in another app since, be it for a moment. */
export function watchBackground(): () => boolean {
  const before = leftAt === undefined ? absences : absences - 1;
  return () => absences > before;
}

export const whenInForeground = (): Promise<void> =>
  new Promise((resolve) => {
    if (getAppState() === 'active') return resolve();
    const stop = addAppStateListener((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
