import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { getWebViewUserAgent } from '@/platform/vendors/userAgent';
import { ServiceModuleBridge } from './serviceModuleBridge';

let webViewUserAgent = '';

/** The agent that web views name by themselves. Empty until the app root has had it fetched. */
export const WebViewUserAgent = {
  init: async (): Promise<void> => {
    try {
      webViewUserAgent = await getWebViewUserAgent();
    } catch (error) {
      notifyAboutError(`WebViewUserAgent + ${String(error)}`);
    }
  },
  getWebViewUserAgent: (): string => webViewUserAgent,
};

/** What web views call themselves, so that the web site sees both a browser and the app. */
export const getWebUserAgent = (): string => `${webViewUserAgent} ${ServiceModuleBridge.getUserAgent()}`;
