/**
 * Numbers the runs of one request, so that an answer that a newer run has overtaken can be dropped:
 *
 *     const isNewest = startRun();
 *     const reply = await load();
 *     if (isNewest()) show(reply);
 */
export function numberRuns() {
  let newest = 0;
  return function startRun() {
    newest += 1;
    const run = newest;
    return () => run === newest;
  };
}
