/**
 * What went wrong, as JSON text for a report. An error alone would turn into "{}"; that of a request has a JSON form of
 * its own, which leaves out all that was sent.
 */
export const toFailureText = (failure: unknown): string =>
  JSON.stringify(failure instanceof Error && !('toJSON' in failure) ? { message: failure.message } : failure);
