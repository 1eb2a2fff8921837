import type { ForwardRefExoticComponent, RefAttributes } from 'react';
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
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  /** Runs in the page before its own scripts. */
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Runs in the page after it has loaded. */
  injectedJavaScript?: string;
  /** What the page hands to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  /** Answers whether the page may go there. */
  onShouldStartLoadWithRequest?: (request: WebViewNavigation) => boolean;
  onNavigationStateChange?: (event: WebViewNavigation) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: (event: { nativeEvent: { description: string; url: string } }) => void;
  onHttpError?: (event: { nativeEvent: { statusCode: number; url: string } }) => void;
  startInLoadingState?: boolean;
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
  WebView: ForwardRefExoticComponent<WebViewProps & RefAttributes<WebViewHandle>>;
}
