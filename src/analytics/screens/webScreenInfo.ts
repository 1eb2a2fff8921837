import type { ScreenInfo } from '@/analytics/reporting/screenState';

/** A link that the app can't open. */
export const createNotFoundScreenInfo = (url: string): ScreenInfo => ({
  name: 'UnsupportedDeepLink',
  pageName: `app:unsupported_deep_link:${url}`,
  siteSection: 'unsupported_deep_link',
  pageType: 'unsupported_deep_link',
});

/** A web page inside the app. */
export const createWebViewScreenInfo = (url: string): ScreenInfo => ({
  name: 'WebView',
  pageName: `app:webview:${url}`,
  siteSection: 'web_view',
  pageType: 'web_view',
});
