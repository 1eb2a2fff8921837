import { recordVendorCall } from './recorder';

export enum DataCollectionLevel {
  Off = 'Off',
  UserBehavior = 'UserBehavior',
}

/** Performance monitoring. */
export const Dynatrace = {
  identifyUser: (user: string) => recordVendorCall('Dynatrace', 'identifyUser', user),
  applyUserPrivacyOptions: (level: DataCollectionLevel, crashReportingOptedIn: boolean) =>
    recordVendorCall('Dynatrace', 'applyUserPrivacyOptions', level, crashReportingOptedIn),
  reportErrorStacktrace: (name: string, value: string, reason: string, stack: string) =>
    recordVendorCall('Dynatrace', 'reportErrorStacktrace', name, value, reason, stack),
  reportError: (name: string, code: number) => recordVendorCall('Dynatrace', 'reportError', name, code),
};
