/** Runs functions one after the other. A failed one doesn't stop the next. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return function enqueue<Result>(run: () => Promise<Result>): Promise<Result> {
    const result = last.then(run);
    last = result.catch(() => {});
    return result;
  };
}
