/** What an error says of itself, for a report. Customers read `getErrorText`. */
export const getErrorMessage = (error: unknown): string =>
  error instanceof Error ? error.message : String(error);
