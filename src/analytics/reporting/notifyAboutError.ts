import { Dynatrace } from '@/platform/vendors/dynatrace';
import { AppCenterTracker } from './appCenterTracker';
import { isConsentRefused } from './consentSettings';
import { redactUrls } from './redactUrls';
import { getErrorMessage } from './errorText';

type Extras = Record<string, unknown>;

interface Failure {
  name: string;
  message: string;
  stack?: string;
  text: string;
  extras: Extras;
}

/** Some callers pass a string, such as the address that failed. */
const toExtras = (extras?: Extras | string | null): Extras =>
  typeof extras === 'string' ? { details: extras } : (extras ?? {});

function describe(error: unknown, details?: Extras | string | null): Failure {
  const extras = toExtras(details);
  if (error instanceof Error) {
    const responseData = (error as { response?: { data?: unknown } }).response?.data;
    return {
      name: error.name,
      message: error.message,
      stack: error.stack,
      text: String(error),
      extras: responseData ? { ...extras, responseData } : extras,
    };
  }
  const text = typeof error === 'string' ? error : (JSON.stringify(error) ?? String(error));
  const stack = (error as { stack?: string } | null | undefined)?.stack;
  return { name: text, message: text, stack, text, extras };
}

async function monitor(failure: Failure) {
  if (await isConsentRefused('targeting')) return;
  const { name, message, stack, text, extras } = redactUrls(failure);
  if (stack) return Dynatrace.reportErrorStacktrace(name, text, message, stack);
  const { errorCode } = (extras.responseData ?? {}) as { errorCode?: unknown };
  Dynatrace.reportError(name, Number(errorCode) || 0);
}

/** The only way to report errors. As every failure path ends here, it never throws, and callers don't wait for it. */
export function notifyAboutError(error: unknown, extras?: Extras | string | null): void {
  try {
    const failure = describe(error, extras);
    AppCenterTracker.trackError(failure.message, failure.extras);
    monitor(failure).catch(() => {});
  } catch {
    // There is no other way to report this.
  }
}

/** Reports which operation has failed, and why. */
export const notifyAboutFailure = (operation: string, error: unknown, extras?: Record<string, unknown>) =>
  notifyAboutError(`${operation} error: ${getErrorMessage(error)}`, extras);
