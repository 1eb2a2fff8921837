import { addAppStateListener } from '@/platform/app-state';

let awayMs = 0;
let leftAt: number | undefined;

addAppStateListener((state) => {
  if (state === 'background') leftAt ??= performance.now();
  else if (state === 'active' && leftAt !== undefined) {
    awayMs += performance.now() - leftAt;
    leftAt = undefined;
  }
});

/** Milliseconds that the app has spent in the foreground. The customer doesn't wait while they use another app. */
export const getForegroundTime = (): number => (leftAt ?? performance.now()) - awayMs;
