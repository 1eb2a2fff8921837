import { recordVendorCall } from './recorder';

type Data = Record<string, unknown>;

/** Tag management. */
export const TealiumModule = {
  trackView: (name: string, data: Data) => recordVendorCall('Tealium', 'trackView', name, data),
  trackEvent: (name: string, data: Data) => recordVendorCall('Tealium', 'trackEvent', name, data),
  trackLaunch: (data: Data) => recordVendorCall('Tealium', 'trackLaunch', data),
  trackWake: (data: Data) => recordVendorCall('Tealium', 'trackWake', data),
  trackSleep: (data: Data) => recordVendorCall('Tealium', 'trackSleep', data),
};
