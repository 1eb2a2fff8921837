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
  /** The app's part of the user agent. A phone puts the web view's own before it. */
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Runs in the page before its own scripts. The script reads the page's address from `location`. In a browser,
   * `window.location` is that of the frame.
   */
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Called with the text that the page passes to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  /** Returns whether the page may load this address. */
  onShouldStartLoadWithRequest?: (request: WebViewNavigation) => boolean;
  /**
   * Called when a page opens a new window. Returns whether the app shows it itself. A browser opens a new tab without
   * this call.
   */
  onOpenWindow?: (url: string) => boolean;
  /** Called when a page starts to load, when it has loaded, and when its address changes. */
  onNavigationStateChange?: (event: { url: string }) => void;
  onLoadEnd?: () => void;
  /** Covers the view until the first page has loaded. */
  startInLoadingState?: boolean;
  /** Replaces the plain loading indicator of that cover. */
  renderLoading?: () => ReactElement;
  /** Stores nothing of the pages on a phone. Android then also deletes the cookies of all web views. Ignored in a browser. */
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
   * Links such as "tel:" and "mailto:", and links to a new window, open outside the app, unless
   * `onShouldStartLoadWithRequest` returns false.
   */
  WebView: FunctionComponent<WebViewProps & RefAttributes<WebViewHandle>>;
}
