/**
 * Numbers the runs of one request, so that an answer that a newer run has overtaken can be dropped:
 *
 *     const isLatest = startRun();
 *     const reply = await load();
 *     if (isLatest()) show(reply);
 */
export function latestOnly() {
  let newest = 0;
  return function startRun() {
    newest += 1;
    const run = newest;
    return () => run === newest;
  };
}

/**
 * Numbers requests whose first answer counts at once, even while a newer one is on its way. Only what a newer answer has
 * overtaken can then be dropped:
 *
 *     const request = ask();
 *     const reply = await load();
 *     if (!request.acceptAnswer()) return;
 */
export function latestAnswerOnly() {
  let asked = 0;
  let answered = 0;
  return function ask() {
    asked += 1;
    const turn = asked;
    const isStale = () => turn < answered;
    return {
      isLatest: () => turn === asked,
      isStale,
      /** Says no to one that is overtaken. */
      acceptAnswer: () => {
        if (isStale()) return false;
        answered = turn;
        return true;
      },
    };
  };
}
