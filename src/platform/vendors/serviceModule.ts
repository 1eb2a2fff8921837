import { isFreshInstall } from '../app-info';
import { clearManagedCookies } from '../cookie-manager';
import { hasNotificationPermission } from '../notification-permission';
import { askVendor, recordVendorCall } from './recorder';

type Pass = Record<string, unknown>;

/** What the app's own native layer does for it. */
export const ServiceModule = {
  clearCookies: async (callback: () => void) => {
    await clearManagedCookies();
    callback();
  },
  /** The wallet's kit isn't in this build. */
  saveRewardsPassToWallet: async (info: Pass) =>
    recordVendorCall('ServiceModule', 'saveRewardsPassToWallet', info),
  checkIfPassIsAdded: (info: Pass) => askVendor('ServiceModule', 'checkIfPassIsAdded', [info], false),
  checkNotificationPermissions: hasNotificationPermission,
  isFreshInstall,
  /** Only a test can say so: that programme is for another system's phones. */
  isTestFlight: () => askVendor('ServiceModule', 'isTestFlight', [], false),
};
