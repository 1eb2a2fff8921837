import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { REQUEST_TIMEOUT_MS } from '@/core/withTimeout';
import type { WebViewHandle } from '@/platform/web-view/types';

type TokenResult = { token: string } | undefined;

export interface CaptchaHandle {
  open: () => void;
  close: () => void;
  /** Opens the modal. Gives nothing when it closes without a token, and rejects with the vendor's error. */
  getToken: () => Promise<TokenResult>;
}

export interface CaptchaEvents {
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

/** Asks the vendor's page for a token, and listens to it. */
export function useCaptchaPage(
  ref: Ref<CaptchaHandle> | undefined,
  isInvisible: boolean,
  { onVerify, onLoad, onExpire, onError, onClose }: CaptchaEvents,
) {
  const [visible, setVisible] = useState(false);
  const [loading, setLoading] = useState(true);
  const [isCustomersTurn, setIsCustomersTurn] = useState(false);
  const closed = useRef(true);
  const request = useRef<TokenRequest>(null);
  const webView = useRef<WebViewHandle>(null);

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
    const timer = setTimeout(giveUp, REQUEST_TIMEOUT_MS);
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

  return { visible, loading, webView, close, onMessage };
}
