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

/**
 * Numbers requests whose first answer counts at once, even while a newer one is on its way. Only what a newer answer has
 * overtaken can then be dropped:
 *
 *     const request = ask();
 *     const reply = await load();
 *     if (!request.countAnswer()) return;
 */
export function numberAnswers() {
  let asked = 0;
  let answered = 0;
  return function ask() {
    asked += 1;
    const turn = asked;
    const isOvertaken = () => turn < answered;
    return {
      isNewest: () => turn === asked,
      isOvertaken,
      /** Says no to one that is overtaken. */
      countAnswer: () => {
        if (isOvertaken()) return false;
        answered = turn;
        return true;
      },
    };
  };
}
