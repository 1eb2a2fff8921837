import { getForegroundTime } from './foreground';

/** Whoever waits for longer takes the app for broken. */
export const REQUEST_TIMEOUT_MS = 15_000;
/** For an extra that a page can do without, such as stars or deals: it can't keep the rest back for long. */
export const OPTIONAL_TIMEOUT_MS = 4000;
/** For a question on the way to an answer that somebody waits for, such as what has become of a change. */
export const CHECK_TIMEOUT_MS = 5000;

interface Waiting {
  timeoutMs?: number;
  /** Told once it has ended, when nobody waits for it any more. A late failure may follow a change that was made, too. */
  onLate?: () => void;
}

/** Awaits an answer, but not for ever. Time in which the customer is in another app doesn't count. */
export const withTimeout = <Reply>(
  answer: Promise<Reply>,
  { timeoutMs = REQUEST_TIMEOUT_MS, onLate }: Waiting = {},
): Promise<Reply> =>
  new Promise((resolve, reject) => {
    const end = getForegroundTime() + timeoutMs;
    let isLate = false;
    let timer: ReturnType<typeof setTimeout>;
    const goOnWaiting = () => {
      timer = setTimeout(() => {
        // A phone's timers stand still behind another app, and all go off as the customer comes back.
        if (getForegroundTime() < end) return goOnWaiting();
        isLate = true;
        reject(new Error('There was no answer in time.'));
      }, end - getForegroundTime());
    };
    goOnWaiting();
    // Whoever was told that there is none hears no more of it.
    answer.then(resolve, reject).finally(() => {
      clearTimeout(timer);
      if (isLate) onLate?.();
    });
  });
