import Constants from 'expo-constants';
import type { UserAgentPlatform } from './types';

export const getWebViewUserAgent: UserAgentPlatform['getWebViewUserAgent'] = async () =>
  (await Constants.getWebViewUserAgentAsync()) ?? '';
