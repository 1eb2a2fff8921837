/*
 * Reports the stages of service calls as one kind of event, told apart by name and status.
 * `reportServiceCall` wraps a call and passes its outcome on unchanged.
 */
import { ANALYTICS_NAME_SERVICE_CALL_EVENT } from '@/core/constants';
import { trackEvent } from './trackEvent';

export const trackServiceCall = (
  name: string,
  status: 'started' | 'successful' | 'failure',
  response?: unknown,
) =>
  trackEvent(ANALYTICS_NAME_SERVICE_CALL_EVENT, {
    name,
    status,
    ...(response !== undefined && { response }),
  });

export function trackServiceFailure(name: string, error?: unknown): void {
  // Null stands for what is missing, so a failure without an error still reports both fields.
  const { code = null, message = null } = (error ?? {}) as { code?: unknown; message?: unknown };
  trackServiceCall(name, 'failure', { code, message });
}

/** Reports the start and the result of a call. A call without a result counts as failed. */
export async function reportServiceCall<Result>(name: string, call: () => Promise<Result>): Promise<Result> {
  trackServiceCall(name, 'started');
  try {
    // Without this await, a rejection would bypass the catch below.
    const result = await call();
    if (result) trackServiceCall(name, 'successful', result);
    else trackServiceFailure(name);
    // A falsy result, such as 0, is reported as a failure but still returned.
    return result;
  } catch (error) {
    trackServiceFailure(name, error);
    throw error;
  }
}
