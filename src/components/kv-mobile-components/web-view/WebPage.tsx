import { getWebUserAgent } from '@/core/environment/userAgents';
import { isOwnPage } from '@/navigation/links/webSite';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { WebView } from '@/platform/web-view';
import type { WebViewProps } from '@/platform/web-view/types';
import { Loading } from '../loading/Loading';
import { openInAppBrowser } from './openInAppBrowser';

/** Above the page, which may be a half-filled form. Android would take a page of ours for a link into the app. */
function openAbove(url: string): boolean {
  const isOwn = isOwnPage(url);
  if (isOwn) openInAppBrowser({ url, navigation: appNavigationContainerRef });
  return isOwn;
}

/** A page from outside, which learns what kind of app shows it. Until it is there, the app's own loader is. */
export const WebPage = (props: Omit<WebViewProps, 'userAgent' | 'startInLoadingState' | 'renderLoading'>) => (
  <WebView
    {...props}
    userAgent={getWebUserAgent()}
    onOpenWindow={openAbove}
    startInLoadingState
    renderLoading={() => <Loading isLoading />}
  />
);
