import { recordVendorCall } from './recorder';

/** Attribution. */
export const AppsFlyer = {
  logEvent: (name: string, values: Record<string, unknown>) =>
    recordVendorCall('AppsFlyer', 'logEvent', name, values),
  stop: (stopped: boolean) => recordVendorCall('AppsFlyer', 'stop', stopped),
  startSdk: () => recordVendorCall('AppsFlyer', 'startSdk'),
};
