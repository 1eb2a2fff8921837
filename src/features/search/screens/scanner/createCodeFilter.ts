/** A code counts as a new one after it has been out of view for this time. */
const OUT_OF_SIGHT_MS = 1500;

/** The camera reports a code repeatedly. This filter lets it through once while it stays in view. */
export function createCodeFilter() {
  let handled = '';
  let seenAt = 0;
  return {
    isNew(data: string): boolean {
      if (data !== handled || Date.now() - seenAt > OUT_OF_SIGHT_MS) return true;
      seenAt = Date.now();
      return false;
    },
    markHandled(data: string) {
      handled = data;
    },
    /** Call this after a pause, because the last code may still be in view. */
    resume() {
      seenAt = Date.now();
    },
  };
}
