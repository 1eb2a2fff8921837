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
  /** Android ends the page's process when memory runs short behind another app, and leaves a view that stays white. */
  const [lost, setLost] = useState(0);
  const isDoubleTapPending = useIsDoubleTapPending();
  const mayGo = (request: WebViewNavigation) => onShouldStartLoadWithRequest?.(request) ?? true;
  return (
    <SystemWebView
      {...props}
      key={lost}
      style={[style, styles.layer]}
      containerStyle={{ pointerEvents: isDoubleTapPending ? 'none' : 'auto' }}
      ref={(system) => {
        view.current = system;
        if (typeof ref === 'function') return ref(system);
        if (ref) ref.current = system;
      }}
      // Behind the browser's own agent, without which a captcha or a payment page would refuse the customer.
      applicationNameForUserAgent={userAgent?.trim()}
      originWhitelist={['*']}
      // Android 7 would offer the next customer what this one has typed into the web site's forms.
      saveFormDataDisabled
      onShouldStartLoadWithRequest={(request) => mayGo(request) && !openIfExternal(request.url)}
      onOpenWindow={({ nativeEvent: { targetUrl: url } }) => {
        if (mayGo({ url, navigationType: 'other' }) && !onOpenWindow?.(url)) openUrl(url).catch(() => {});
      }}
      onRenderProcessGone={() => setLost((count) => count + 1)}
      renderError={() => <PageError onRetry={() => view.current?.reload()} />}
    />
  );
};

/** Once the app has loaded the system's web view it stays. Until then its cookies can't be read either. */
let isLoaded: boolean | undefined;

async function loadSystemView() {
  isLoaded = await getManagedCookies('https://localhost').then(
    () => true,
    () => false,
  );
  return isLoaded;
}

/**
 * On some phones the system's web view is switched off, and Android takes it away for the moment in which it is updated: to
 * draw it would then end the app.
 */
export const WebView: WebViewPlatform['WebView'] = (props) => {
  const [isThere, setIsThere] = useState(isLoaded);
  const look = () => void loadSystemView().then(setIsThere);
  useEffect(look, []);
  if (isThere) return <SystemPage {...props} />;
  return isThere === undefined ? props.renderLoading?.() : <PageError onRetry={look} />;
};

const styles = StyleSheet.create({
  // A layer of its own: else many phones crash while a screen with a web page in it opens or closes.
  layer: { opacity: 0.99, overflow: 'hidden' },
});
