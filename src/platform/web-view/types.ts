import type { FunctionComponent, ReactElement, RefAttributes } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource =
  | { uri: string; headers?: Record<string, string> }
  | { html: string; baseUrl?: string };

export interface WebViewNavigation {
  url: string;
  navigationType?: 'click' | 'formsubmit' | 'backforward' | 'reload' | 'formresubmit' | 'other';
}

export interface WebViewProps {
  source: WebViewSource;
  /** Names the app. A phone puts the agent of its web view before it. */
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Runs in the page before its own scripts. It finds the page's address in `location`; in a browser `window.location` is
   * that of a frame.
   */
  injectedJavaScriptBeforeContentLoaded?: string;
  /** What the page hands to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  /** Answers whether the page may go there. */
  onShouldStartLoadWithRequest?: (request: WebViewNavigation) => boolean;
  /**
   * Told of a page that asks for a window of its own. Answers whether the app shows it itself. A browser opens a tab without
   * asking.
   */
  onOpenWindow?: (url: string) => boolean;
  /** Told of each page as it starts to load and once it is there, and of each change of its address. */
  onNavigationStateChange?: (event: { url: string }) => void;
  onLoadEnd?: () => void;
  /** Covers the view until the first page is there. */
  startInLoadingState?: boolean;
  /** What it is covered with, in place of a plain indicator. */
  renderLoading?: () => ReactElement;
  /** Keeps nothing of the visit on a phone. Android also forgets the cookies of all web views. A browser has no such frames. */
  incognito?: boolean;
  title?: string;
  testID?: string;
}

export interface WebViewHandle {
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
