import type { UserAgentPlatform } from './types';

/** Android's web views put their own user agent before the app's. */
export const getWebViewUserAgent: UserAgentPlatform['getWebViewUserAgent'] = async () => '';
