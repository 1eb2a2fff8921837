import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { getWebUserAgent } from '@/core/environment/userAgents';
import { PATIENCE_MS } from '@/core/inTime';
import { buildEnvironment } from '@/platform/environment';
import { WebView } from '@/platform/web-view';
import type { WebViewHandle } from '@/platform/web-view/types';
import { getTemplate, type CaptchaPageOptions } from './getTemplate';

type TokenResult = { token: string } | undefined;

export interface CaptchaHandle {
  open: () => void;
  close: () => void;
  /** Opens the modal. Gives nothing when it closes without a token, and rejects with the vendor's error. */
  getToken: () => Promise<TokenResult>;
}

interface CaptchaModalProps extends Partial<Omit<CaptchaPageOptions, 'siteKey'>> {
  ref?: Ref<CaptchaHandle>;
  /** The address under which the page counts as loaded. */
  baseUrl: string;
  headerComponent?: ReactElement;
  onVerify?: (token: string) => void;
  onLoad?: () => void;
  onExpire?: () => void;
  onError?: (error: unknown) => void;
  onClose?: () => void;
}

interface TokenRequest {
  resolve: (result: TokenResult) => void;
  reject: (reason: unknown) => void;
}

interface PageMessage {
  close?: [];
  load?: [];
  /** The customer has something to solve. */
  challenge?: [];
  expire?: [];
  error?: [error: unknown];
  verify?: [token?: string];
}

/** Proves that a human is there. Mostly the customer sees no more than a moment's wait. */
export function CaptchaModal({
  ref,
  size = 'normal',
  theme = 'light',
  lang = 'en',
  baseUrl,
  headerComponent,
  onVerify,
  onLoad,
  onExpire,
  onError,
  onClose,
}: CaptchaModalProps) {
  const [visible, setVisible] = useState(false);
  const [loading, setLoading] = useState(true);
  const [isCustomersTurn, setIsCustomersTurn] = useState(false);
  const closed = useRef(true);
  const request = useRef<TokenRequest>(null);
  const webView = useRef<WebViewHandle>(null);
  const { top } = useSafeAreaInsets();
  const source = useMemo(() => {
    const html = getTemplate({ siteKey: buildEnvironment.captchaSiteKey, size, theme, lang });
    return { html, baseUrl };
  }, [size, theme, lang, baseUrl]);

  const open = () => {
    closed.current = false;
    setLoading(true);
    setIsCustomersTurn(false);
    setVisible(true);
  };
  const hide = () => {
    if (closed.current) return;
    closed.current = true;
    setVisible(false);
    onClose?.();
  };
  // Whoever waits for a token must hear that none will come.
  const close = () => {
    hide();
    request.current?.resolve(undefined);
  };
  const getToken = () => {
    request.current?.resolve(undefined);
    open();
    return new Promise<TokenResult>((resolve, reject) => {
      request.current = { resolve, reject };
    });
  };
  const giveUp = useEffectEvent(() => {
    const error = new Error('The captcha did not answer in time.');
    hide();
    onError?.(error);
    request.current?.reject(error);
  });
  useEffect(() => {
    if (!visible || isCustomersTurn) return;
    const timer = setTimeout(giveUp, PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [visible, isCustomersTurn]);
  useImperativeHandle(ref, () => ({ open, close, getToken }));

  const onMessage = ({ nativeEvent }: { nativeEvent: { data: string } }) => {
    let message: PageMessage;
    try {
      message = JSON.parse(nativeEvent.data);
    } catch (error) {
      request.current?.reject(error);
      return;
    }
    const isInvisible = size === 'invisible';
    if (message.close && isInvisible) hide();
    if (message.load) {
      onLoad?.();
      if (isInvisible) webView.current?.injectJavaScript('window.rnRecaptcha.execute(); true;');
      else setIsCustomersTurn(true);
      setLoading(false);
    }
    if (message.challenge) setIsCustomersTurn(true);
    if (message.expire) onExpire?.();
    if (message.error) {
      hide();
      onError?.(message.error[0]);
      request.current?.reject(message.error);
    }
    if (message.verify) {
      const [token = ''] = message.verify;
      hide();
      onVerify?.(token);
      request.current?.resolve({ token });
    }
    // Last, because one message may say that the challenge has gone and bring the token too.
    if (closed.current) request.current?.resolve(undefined);
  };

  return (
    <Modal aria-label="Security check" transparent visible={visible} onRequestClose={close}>
      {headerComponent}
      <WebView
        ref={webView}
        source={source}
        userAgent={getWebUserAgent()}
        title="Security check"
        testID="captcha"
        style={[styles.page, { marginTop: top }]}
        onMessage={onMessage}
        onShouldStartLoadWithRequest={({ navigationType }) => navigationType === 'other'}
        onNavigationStateChange={() => {
          if (!loading) webView.current?.stopLoading();
        }}
      />
      {loading && (
        <View style={styles.loading}>
          <ActivityIndicator size="large" color={colors.orange2} />
        </View>
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
