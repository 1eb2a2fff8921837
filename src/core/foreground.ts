import { addAppStateListener } from '@/platform/app-state';

let backgroundMs = 0;
let leftAt: number | undefined;

addAppStateListener((state) => {
  if (state === 'background') leftAt ??= performance.now();
  else if (state === 'active' && leftAt !== undefined) {
    backgroundMs += performance.now() - leftAt;
    leftAt = undefined;
  }
});

/** Milliseconds that the app has spent in the foreground. */
export const getForegroundTime = (): number => (leftAt ?? performance.now()) - backgroundMs;
