import { isFreshInstall } from '../app-info';
import { clearManagedCookies } from '../cookie-manager';
import { hasNotificationPermission } from '../notification-permission';
import { askVendor, recordVendorCall } from './recorder';

type Pass = Record<string, unknown>;

/** Functions of the app's own native layer. */
export const ServiceModule = {
  clearCookies: async (callback: () => void) => {
    await clearManagedCookies();
    callback();
  },
  /** This build doesn't include the wallet's SDK. */
  saveRewardsPassToWallet: async (info: Pass) =>
    recordVendorCall('ServiceModule', 'saveRewardsPassToWallet', info),
  checkIfPassIsAdded: (info: Pass) => askVendor('ServiceModule', 'checkIfPassIsAdded', [info], false),
  checkNotificationPermissions: hasNotificationPermission,
  isFreshInstall,
  /** TestFlight is for iPhones, so this is only true in tests. */
  isTestFlight: () => askVendor('ServiceModule', 'isTestFlight', [], false),
};
