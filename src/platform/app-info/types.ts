export interface AppInfoPlatform {
  /** The version of the package, such as "25.3.0-rc.0". */
  packageVersion: string;
  /** The version that the device reports for the installed app; empty when it reports none. */
  deviceAppVersion: string;
  /** True until the app has been started once on this device. */
  isFreshInstall: () => Promise<boolean>;
}
