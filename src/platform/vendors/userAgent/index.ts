import type { UserAgentPlatform } from './types';

/** Android tells it to its web views alone, and they put it before the app's. */
export const getWebViewUserAgent: UserAgentPlatform['getWebViewUserAgent'] = async () => '';
