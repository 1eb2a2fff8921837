import { packageVersion } from '@/platform/app-info';

/** The version to compare and to show: a pre-release counts as its release. */
export const getAppVersion = (): string => packageVersion.split('-')[0] || 'unknown';
