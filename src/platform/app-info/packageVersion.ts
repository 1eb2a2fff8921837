/*
 * Takes the version from package.json, independently of what the device reports.
 */
import { version } from '../../../package.json';
import type { AppInfoPlatform } from './types';

export const packageVersion: AppInfoPlatform['packageVersion'] = version;
