import { clearStoredCookies } from '@/core/cookies/cookies';
import { deviceAppVersion } from '@/platform/app-info';
import { buildEnvironment } from '@/platform/environment';
import { ServiceModule } from '@/platform/vendors/serviceModule';
import { VibesModule } from '@/platform/vendors/vibes';
import { getAppVersion } from './appVersion';
import { getFromKeyStore, saveToKeyStore } from './keyStore';
import { productionPush, testPush } from './pushConfiguration';

type Pass = Parameters<typeof ServiceModule.checkIfPassIsAdded>[0];

export const isProd = buildEnvironment.env === 'PROD';

/** A native check that fails counts as a no. */
const orFalse = (answer: Promise<boolean>) => answer.catch(() => false);

/** What the app's native layer knows and does: the build's environment, the secure key store, wallet, push. */
export const ServiceModuleBridge = {
  get env() {
    return buildEnvironment.env;
  },
  get kvUrl() {
    return buildEnvironment.kvUrl;
  },
  get acesApiUrl() {
    return buildEnvironment.acesApiUrl;
  },
  get litleUrl() {
    return buildEnvironment.litleUrl;
  },
  get payPalUrl() {
    return buildEnvironment.payPalUrl;
  },
  get xRequestedBy() {
    return buildEnvironment.xRequestedBy;
  },
  get BVBaseUrl() {
    return buildEnvironment.BVBaseUrl;
  },
  get BVAPIKey() {
    return buildEnvironment.BVAPIKey;
  },

  saveToKeyStore,
  /** Empty when the key holds nothing. */
  getFromKeyStore,

  /** Ends the session on this side: the cookies of the web views and those that the app sends. */
  clearCookies: async (): Promise<void> => {
    await Promise.all([clearStoredCookies(), ServiceModule.clearCookies(() => {})]);
  },

  /** The back ends want three numbers in the version: "25.3" becomes "25.3.0". */
  getUserAgent: (): string => {
    const version = deviceAppVersion || getAppVersion();
    const { userAgent } = buildEnvironment;
    return /^\d+\.\d+$/.test(version) ? userAgent.replace(version, `${version}.0`) : userAgent;
  },

  saveRewardsPassToWallet: (pass: Pass, _isModal?: boolean) => ServiceModule.saveRewardsPassToWallet(pass),
  checkIfPassIsAdded: (pass: Pass) => ServiceModule.checkIfPassIsAdded(pass),

  registerAndroidPushNotifications: async (): Promise<void> => {
    try {
      VibesModule.initializeApp(isProd ? productionPush : testPush, '[DEFAULT]');
    } catch {
      // Without push the shop works all the same.
    }
  },
  checkNotificationPermissionsAndroid: () => orFalse(ServiceModule.checkNotificationPermissions()),
  isFreshAppInstalled: () => orFalse(ServiceModule.isFreshInstall()),
  isTestFlight: () => orFalse(ServiceModule.isTestFlight()),
};
