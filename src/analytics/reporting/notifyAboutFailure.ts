import { getErrorMessage } from './getErrorMessage';
import { notifyAboutError } from './notifyAboutError';

/** Says which operation has failed, and why. */
export const notifyAboutFailure = (operation: string, error: unknown, extras?: Record<string, unknown>) =>
  notifyAboutError(`${operation} error: ${getErrorMessage(error)}`, extras);
