import { packageVersion } from '@/platform/app-info';

/** Without the suffix of a pre-release: "25.3.0" for "25.3.0-rc.0". */
export const getAppVersion = (): string => packageVersion.split('-')[0] || 'unknown';
