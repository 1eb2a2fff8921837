interface InAppBrowserSettings {
  url: string;
  /** Without it, nothing happens. */
  navigation?: { navigate: (route: 'WebViewModal', params: object) => void } | null;
  /** Styles for an external in-app browser. They have no effect, because pages open in the app's own web view. */
  inAppBrowserOptions?: object;
  useLinking?: boolean;
}

/** Opens a web page in a screen above the app. */
export function openInAppBrowser({ url, navigation }: InAppBrowserSettings): void {
  navigation?.navigate('WebViewModal', { source: { uri: url }, startInLoadingState: true });
}
