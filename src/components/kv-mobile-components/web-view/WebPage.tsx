import { getWebUserAgent } from '@/core/environment/userAgents';
import { WebView } from '@/platform/web-view';
import type { WebViewProps } from '@/platform/web-view/types';
import { Loading } from '../loading/Loading';

/** A page from outside, which learns what kind of app shows it. Until it is there, the app's own loader is. */
export const WebPage = (props: Omit<WebViewProps, 'userAgent' | 'startInLoadingState' | 'renderLoading'>) => (
  <WebView
    {...props}
    userAgent={getWebUserAgent()}
    startInLoadingState
    renderLoading={() => <Loading isLoading />}
  />
);
