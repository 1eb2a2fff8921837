import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';
import { getManagedCookies } from '../cookie-manager';
import { openUrl } from '../links';
import { useIsDoubleTapPending } from '../press/doubleTap';
import { openIfExternal } from './openIfExternal';
import { PageError } from './PageError';
import type { WebViewNavigation, WebViewPlatform } from './types';

const SystemPage: WebViewPlatform['WebView'] = ({
  ref,
  style,
  userAgent,
  onShouldStartLoadWithRequest,
  onOpenWindow,
  ...props
}) => {
  const view = useRef<SystemWebView>(null);
  /** Android may end the page's process in the background, which leaves a white view. A new key replaces the view. */
  const [restarts, setRestarts] = useState(0);
  const isDoubleTapPending = useIsDoubleTapPending();
  const mayGo = (request: WebViewNavigation) => onShouldStartLoadWithRequest?.(request) ?? true;
  return (
    <SystemWebView
      {...props}
      key={restarts}
      style={[style, styles.layer]}
      containerStyle={{ pointerEvents: isDoubleTapPending ? 'none' : 'auto' }}
      ref={(system) => {
        view.current = system;
        if (typeof ref === 'function') return ref(system);
        if (ref) ref.current = system;
      }}
      // Added to the browser's own user agent, which captchas and payment pages require.
      applicationNameForUserAgent={userAgent?.trim()}
      originWhitelist={['*']}
      // Android 7 would suggest this customer's entries in web forms to the next customer.
      saveFormDataDisabled
      onShouldStartLoadWithRequest={(request) => mayGo(request) && !openIfExternal(request.url)}
      onOpenWindow={({ nativeEvent: { targetUrl: url } }) => {
        if (mayGo({ url, navigationType: 'other' }) && !onOpenWindow?.(url)) openUrl(url).catch(() => {});
      }}
      onRenderProcessGone={() => setRestarts((count) => count + 1)}
      renderError={() => <PageError onRetry={() => view.current?.reload()} />}
    />
  );
};

/** Whether the system's web view is available. Once it is loaded, it stays available. Its cookies can be read only then. */
let isLoaded: boolean | undefined;

async function loadSystemView() {
  isLoaded = await getManagedCookies('https://localhost').then(
    () => true,
    () => false,
  );
  return isLoaded;
}

/** The system's web view may be disabled, and is missing while Android updates it. Rendering it then would crash the app. */
export const WebView: WebViewPlatform['WebView'] = (props) => {
  const [isAvailable, setIsAvailable] = useState(isLoaded);
  const check = () => void loadSystemView().then(setIsAvailable);
  useEffect(check, []);
  if (isAvailable) return <SystemPage {...props} />;
  return isAvailable === undefined ? props.renderLoading?.() : <PageError onRetry={check} />;
};

const styles = StyleSheet.create({
  // An opacity below 1 gives the web view its own layer. Without it, many phones crash while a screen with a web page
  // opens or closes.
  layer: { opacity: 0.99, overflow: 'hidden' },
});
