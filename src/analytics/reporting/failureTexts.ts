/** What an error says of itself, for a report. Customers read `getErrorText`. */
export const getErrorMessage = (error: unknown): string =>
  error instanceof Error ? error.message : String(error);

/**
 * What went wrong, as JSON text for a report. An error alone would turn into "{}"; that of a request has a JSON form of
 * its own, which leaves out all that was sent.
 */
export const toFailureText = (failure: unknown): string =>
  JSON.stringify(failure instanceof Error && !('toJSON' in failure) ? { message: failure.message } : failure);
