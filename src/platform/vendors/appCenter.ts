import { recordVendorCall } from './recorder';

type Properties = Record<string, unknown>;

/** App analytics and error tracking. */
export const AppCenterModule = {
  trackEvent: (name: string, properties: Properties) =>
    recordVendorCall('AppCenter', 'trackEvent', name, properties),
  trackError: (message: string, properties: Properties) =>
    recordVendorCall('AppCenter', 'trackError', message, properties),
  setUserId: (id: string) => recordVendorCall('AppCenter', 'setUserId', id),
};
