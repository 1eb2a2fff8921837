/** So long a code must be out of sight before it is a new one. */
const GONE_MS = 1500;

/** The camera reads a code again and again, but it counts once for as long as it is in sight. */
export function watchCodes() {
  let handled = '';
  let seenAt = 0;
  return {
    isNew(data: string): boolean {
      if (data !== handled || Date.now() - seenAt > GONE_MS) return true;
      seenAt = Date.now();
      return false;
    },
    noteHandled(data: string) {
      handled = data;
    },
    /** After a pause, the code that was handled before it may still be in sight. */
    resume() {
      seenAt = Date.now();
    },
  };
}
