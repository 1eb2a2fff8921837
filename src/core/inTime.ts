/** Whoever waits for longer takes the app for broken. */
export const PATIENCE_MS = 15_000;
/** For an extra that a page can do without, such as stars or deals: it can't keep the rest back for long. */
export const PATIENCE_FOR_EXTRAS_MS = 4000;
/** For a question on the way to an answer that somebody waits for, such as what has become of a change. */
export const PATIENCE_FOR_CHECKS_MS = 5000;

interface Waiting {
  patienceMs?: number;
  /** Told once it has ended, when nobody waits for it any more. A late failure may follow a change that was made, too. */
  onLate?: () => void;
}

/** Awaits an answer, but not for ever. */
export const inTime = <Reply>(
  answer: Promise<Reply>,
  { patienceMs = PATIENCE_MS, onLate }: Waiting = {},
): Promise<Reply> =>
  new Promise((resolve, reject) => {
    let isLate = false;
    const timer = setTimeout(() => {
      isLate = true;
      reject(new Error('There was no answer in time.'));
    }, patienceMs);
    // Whoever was told that there is none hears no more of it.
    answer.then(resolve, reject).finally(() => {
      clearTimeout(timer);
      if (isLate) onLate?.();
    });
  });
