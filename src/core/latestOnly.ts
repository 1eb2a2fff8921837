/**
 * For answers that don't count any more once a newer request has started:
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
 * For answers that count until a newer request has been answered. An early answer shows at once, even while a newer
 * request is in flight:
 *
 *     const request = startRequest();
 *     const reply = await load();
 *     if (!request.acceptAnswer()) return;
 */
export function latestAnswerOnly() {
  let newest = 0;
  let newestAnswered = 0;
  return function startRequest() {
    newest += 1;
    const request = newest;
    const isStale = () => request < newestAnswered;
    return {
      isLatest: () => request === newest,
      isStale,
      /** False if the answer is stale. */
      acceptAnswer: () => {
        if (isStale()) return false;
        newestAnswered = request;
        return true;
      },
    };
  };
}
