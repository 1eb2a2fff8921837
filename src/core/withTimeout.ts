import { getForegroundTime } from './foreground';

export const REQUEST_TIMEOUT_MS = 15_000;
/** For optional parts of a page, such as reviews or deals. The rest of the page waits for them. */
export const OPTIONAL_TIMEOUT_MS = 4000;
/** For a check that delays the actual answer, such as whether a change was made. */
export const CHECK_TIMEOUT_MS = 5000;

interface TimeoutOptions {
  timeoutMs?: number;
  /** Called when the promise settles after the timeout. Even after a late failure, a change may have been made. */
  onLate?: () => void;
}

/** Rejects when no answer comes in time. The clock stops while the app is in the background. */
export const withTimeout = <Reply>(
  answer: Promise<Reply>,
  { timeoutMs = REQUEST_TIMEOUT_MS, onLate }: TimeoutOptions = {},
): Promise<Reply> =>
  new Promise((resolve, reject) => {
    const end = getForegroundTime() + timeoutMs;
    let hasTimedOut = false;
    let timer: ReturnType<typeof setTimeout>;
    const startTimer = () => {
      timer = setTimeout(() => {
        // Timers stop in the background and fire together when the app comes back, so some fire too early.
        if (getForegroundTime() < end) return startTimer();
        hasTimedOut = true;
        reject(new Error('There was no answer in time.'));
      }, end - getForegroundTime());
    };
    startTimer();
    // After the timeout, `resolve` and `reject` have no effect.
    answer.then(resolve, reject).finally(() => {
      clearTimeout(timer);
      if (hasTimedOut) onLate?.();
    });
  });
