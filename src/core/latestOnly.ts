/**
 * Drops the answer to a request once a newer one has started:
 *
 *     const dropPrevious = latestOnly();
 *     …
 *     const isLatest = dropPrevious();
 *     const reply = await load();
 *     if (isLatest()) show(reply);
 */
export function latestOnly() {
  let latest = 0;
  return function dropPrevious() {
    latest += 1;
    const request = latest;
    return () => request === latest;
  };
}

/**
 * Drops an answer only if a newer request has already been answered. So an answer can be shown while a newer request is
 * in flight:
 *
 *     const request = startRequest();
 *     const reply = await load();
 *     if (!request.acceptAnswer()) return;
 */
export function latestAnswerOnly() {
  let latest = 0;
  let newestAnswered = 0;
  return function startRequest() {
    latest += 1;
    const request = latest;
    const isStale = () => request < newestAnswered;
    return {
      isLatest: () => request === latest,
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
