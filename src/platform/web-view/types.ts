import type { FunctionComponent, ReactElement, RefAttributes } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource =
  | { uri: string; headers?: Record<string, string> }
  | { html: string; baseUrl?: string };

export interface WebViewNavigation {
  url: string;
  title?: string;
  loading?: boolean;
  canGoBack?: boolean;
  canGoForward?: boolean;
  navigationType?: 'click' | 'formsubmit' | 'backforward' | 'reload' | 'formresubmit' | 'other';
  isTopFrame?: boolean;
}

export interface WebViewProps {
  source: WebViewSource;
  /** Names the app. A phone puts the agent of its web view before it. */
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Runs in the page before its own scripts. Injected scripts find the page's address in `location`; in a browser
   * `window.location` is that of a frame.
   */
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Runs in the page after it has loaded. */
  injectedJavaScript?: string;
  /** What the page hands to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  /** Answers whether the page may go there. */
  onShouldStartLoadWithRequest?: (request: WebViewNavigation) => boolean;
  /**
   * Told of a page that asks for a window of its own. Answers whether the app shows it itself. A browser opens a tab without
   * asking.
   */
  onOpenWindow?: (url: string) => boolean;
  onNavigationStateChange?: (event: WebViewNavigation) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: (event: { nativeEvent: { description: string; url: string } }) => void;
  onHttpError?: (event: { nativeEvent: { statusCode: number; url: string } }) => void;
  /** Covers the view until the first page is there. */
  startInLoadingState?: boolean;
  /** What it is covered with, in place of a plain indicator. */
  renderLoading?: () => ReactElement;
  /** Keeps nothing of the visit on a phone. Android also forgets the cookies of all web views. A browser has no such frames. */
  incognito?: boolean;
  scrollEnabled?: boolean;
  title?: string;
  testID?: string;
}

export interface WebViewHandle {
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
  stopLoading: () => void;
  injectJavaScript: (script: string) => void;
}

export interface WebViewPlatform {
  /**
   * Links with a scheme of the system ("tel:", "mailto:", …) and those that ask for a new window open outside, unless
   * `onShouldStartLoadWithRequest` refuses them.
   */
  WebView: FunctionComponent<WebViewProps & RefAttributes<WebViewHandle>>;
}
