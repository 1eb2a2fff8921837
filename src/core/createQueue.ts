/** Makes a queue: what is handed to it runs one after the other, also after a failure. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(run: () => Promise<Result>): Promise<Result> => {
    const turn = last.then(run);
    last = turn.catch(() => {});
    return turn;
  };
}
