import { useRef } from 'react';
import { WebView as SystemWebView } from 'react-native-webview';
import { openUrl } from '../links';
import { leavesWebView } from './leavesWebView';
import { PageError } from './PageError';
import type { WebViewPlatform } from './types';

export const WebView: WebViewPlatform['WebView'] = ({ ref, onShouldStartLoadWithRequest, ...props }) => {
  const view = useRef<SystemWebView>(null);
  return (
    <SystemWebView
      {...props}
      ref={(system) => {
        view.current = system;
        if (typeof ref === 'function') return ref(system);
        if (ref) ref.current = system;
      }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) =>
        (onShouldStartLoadWithRequest?.(request) ?? true) && !leavesWebView(request.url)
      }
      onOpenWindow={({ nativeEvent }) => void openUrl(nativeEvent.targetUrl).catch(() => {})}
      renderError={() => <PageError onRetry={() => view.current?.reload()} />}
    />
  );
};
