import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { getWebViewUserAgent } from '@/platform/vendors/userAgent';
import { ServiceModuleBridge } from './serviceModuleBridge';

let webViewUserAgent = '';

/** The web view's own user agent. Empty before `init` has finished. */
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

/** The user agent for web views: the web site must recognise both the browser and the app. */
export const getWebUserAgent = (): string => `${webViewUserAgent} ${ServiceModuleBridge.getUserAgent()}`;
