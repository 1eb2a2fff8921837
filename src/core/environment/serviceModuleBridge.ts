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

const falseOnError = (answer: Promise<boolean>) => answer.catch(() => false);

/** Access to the native layer: the build's environment, the secure key store, the wallet and push messages. */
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
  /** Empty if there is no value. */
  getFromKeyStore,

  /** Ends the session in the app: clears its own cookies and those of the web views. */
  clearCookies: async (): Promise<void> => {
    await Promise.all([clearStoredCookies(), ServiceModule.clearCookies(() => {})]);
  },

  /** The back ends need three numbers in the version: "25.3" becomes "25.3.0". */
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
      // The shop also works without push messages.
    }
  },
  checkNotificationPermissionsAndroid: () => falseOnError(ServiceModule.checkNotificationPermissions()),
  isFreshAppInstalled: () => falseOnError(ServiceModule.isFreshInstall()),
  isTestFlight: () => falseOnError(ServiceModule.isTestFlight()),
};
