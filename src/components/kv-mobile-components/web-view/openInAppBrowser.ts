interface InAppBrowserSettings {
  url: string;
  /** Without it, nothing opens. */
  navigation?: { navigate: (route: 'WebViewModal', params: object) => void } | null;
  /** How other browsers would look. Pages open in the app's own web view, so these change nothing. */
  inAppBrowserOptions?: object;
  useLinking?: boolean;
}

/** Opens a web page above the app. */
export function openInAppBrowser({ url, navigation }: InAppBrowserSettings): void {
  navigation?.navigate('WebViewModal', { source: { uri: url }, startInLoadingState: true });
}
