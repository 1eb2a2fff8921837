/*
 * Holds the two texts shown for a failed fetch and a failed save, and reports a failed YMME add to
 * analytics.
 */
import { trackEvent } from '@/analytics/reporting/trackEvent';

export const FETCH_FAILED = "We couldn't get latest data from our services. Please try again.";
export const SAVE_FAILED = 'We had trouble adding your vehicle info. Please try again.';

export const trackYmmeFailure = (errorMsg: string) =>
  trackEvent('add_vehicle_failure', {
    vehicleAddType: 'YMME',
    errorMsgType: 'Add Vehicle Failure - YMME',
    errorMsg,
    CustomLinkName: 'YMME - Failure',
  });
