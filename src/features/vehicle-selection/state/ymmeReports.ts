import { trackEvent } from '@/analytics/reporting/trackEvent';
import { ANALYTICS_NAME_SERVICE_CALL_EVENT } from '@/core/constants';

export const FETCH_FAILED = "We couldn't get latest data from our services. Please try again.";
export const SAVE_FAILED = 'We had trouble adding your vehicle info. Please try again.';

export const trackYmmeFailure = (errorMsg: string) =>
  trackEvent('add_vehicle_failure', {
    vehicleAddType: 'YMME',
    errorMsgType: 'Add Vehicle Failure - YMME',
    errorMsg,
    CustomLinkName: 'YMME - Failure',
  });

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

/** Reports how a call begins and ends. One that gives nothing has failed, too. */
export async function reportServiceCall<Result>(name: string, call: () => Promise<Result>): Promise<Result> {
  const trackFailure = ({ code = null, message = null }: { code?: unknown; message?: unknown } = {}) =>
    trackServiceCall(name, 'failure', { code, message });
  trackServiceCall(name, 'started');
  try {
    const result = await call();
    if (result) trackServiceCall(name, 'successful', result);
    else trackFailure();
    return result;
  } catch (error) {
    trackFailure(error as Error);
    throw error;
  }
}
