import type { UserAgentPlatform } from './types';

export const getWebViewUserAgent: UserAgentPlatform['getWebViewUserAgent'] = async () =>
  globalThis.navigator?.userAgent ?? '';
