/*
 * Provides the app's version and first-run values on a phone.
 */
import { nativeApplicationVersion } from 'expo-application';
import type { AppInfoPlatform } from './types';

export { isFreshInstall } from './freshInstall';
export { packageVersion } from './packageVersion';

/**
 * Null becomes an empty string.
 */
export const deviceAppVersion: AppInfoPlatform['deviceAppVersion'] = nativeApplicationVersion ?? '';
