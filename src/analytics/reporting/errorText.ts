/** The message of an error, for a report. For customers, use `getErrorText`. */
export const getErrorMessage = (error: unknown): string =>
  error instanceof Error ? error.message : String(error);

/**
 * An error as JSON text, for a report. A plain `Error` would become "{}". The error of a request has its own `toJSON`,
 * which leaves out all that was sent.
 */
export const serializeError = (error: unknown): string =>
  JSON.stringify(error instanceof Error && !('toJSON' in error) ? { message: error.message } : error);
