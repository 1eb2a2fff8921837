import { getWebUserAgent } from '@/core/environment/userAgents';
import { isOwnPage } from '@/navigation/links/webSite';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { WebView } from '@/platform/web-view';
import type { WebViewProps } from '@/platform/web-view/types';
import { Loading } from '../loading/Loading';
import { openInAppBrowser } from './openInAppBrowser';

/**
 * Opens the retailer's own pages above this one, which may contain a half-filled form. Android would treat their
 * addresses as links into the app.
 */
function openAbove(url: string): boolean {
  const isOwn = isOwnPage(url);
  if (isOwn) openInAppBrowser({ url, navigation: appNavigationContainerRef });
  return isOwn;
}

/** A web page with the app's user agent and loading indicator. */
export const WebPage = (props: Omit<WebViewProps, 'userAgent' | 'startInLoadingState' | 'renderLoading'>) => (
  <WebView
    {...props}
    userAgent={getWebUserAgent()}
    onOpenWindow={openAbove}
    startInLoadingState
    renderLoading={() => <Loading isLoading />}
  />
);
