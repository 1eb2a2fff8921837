/*
 * Runs the captcha modal: it opens and closes it, limits the waiting time and turns the page's
 * messages into callbacks and into the result of a promise. `getToken` opens the modal and keeps
 * the promise's functions in a ref, and a message, a close or the timeout settles it later.
 * Whether the modal is closed is also kept in a ref, because several steps within one message must
 * see a change at once. The request is never cleared, since settling a promise a second time has
 * no effect.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { REQUEST_TIMEOUT_MS } from '@/core/withTimeout';
import type { WebViewHandle } from '@/platform/web-view/types';

/**
 * Undefined means that the modal closed. An object with an empty token means that the page
 * reported success without one, which `sendWithCaptcha` turns into an error.
 */
type TokenResult = { token: string } | undefined;

export interface CaptchaHandle {
  open: () => void;
  close: () => void;
  /** Opens the modal. Resolves to undefined if it closes without a token, and rejects with the vendor's error. */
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

/**
 * The page sends an event without arguments as an empty array, which is truthy. So `{"load":[]}`
 * passes a plain `if (message.load)`.
 */
interface PageMessage {
  close?: [];
  load?: [];
  /** The customer must solve a task. */
  challenge?: [];
  expire?: [];
  error?: [error: unknown];
  verify?: [token?: string];
}

/** The state of the captcha modal, and the messages from and to its page. */
export function useCaptchaPage(
  ref: Ref<CaptchaHandle> | undefined,
  isInvisible: boolean,
  { onVerify, onLoad, onExpire, onError, onClose }: CaptchaEvents,
) {
  const [visible, setVisible] = useState(false);
  const [loading, setLoading] = useState(true);
  const [isChallengeShown, setIsChallengeShown] = useState(false);
  // Starts as true, so a close before the first opening doesn't call `onClose`.
  const closed = useRef(true);
  const request = useRef<TokenRequest>(null);
  const webView = useRef<WebViewHandle>(null);

  const open = () => {
    closed.current = false;
    setLoading(true);
    setIsChallengeShown(false);
    setVisible(true);
  };
  const hide = () => {
    if (closed.current) return;
    closed.current = true;
    setVisible(false);
    onClose?.();
  };
  const close = () => {
    hide();
    request.current?.resolve(undefined);
  };
  const getToken = () => {
    // An older request that still waits ends as closed. Otherwise its caller would wait forever,
    // because the ref holds just one request.
    request.current?.resolve(undefined);
    open();
    return new Promise<TokenResult>((resolve, reject) => {
      request.current = { resolve, reject };
    });
  };
  // An effect event sees the callbacks of the latest render, so the effect below needn't list them
  // and new callbacks don't restart the timer.
  const timeOut = useEffectEvent(() => {
    const error = new Error('The captcha did not answer in time.');
    hide();
    onError?.(error);
    request.current?.reject(error);
  });
  // The limit covers loading and the wait for an answer. It stops once a challenge is shown,
  // because the customer may take any time to solve it.
  useEffect(() => {
    if (!visible || isChallengeShown) return;
    const timer = setTimeout(timeOut, REQUEST_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [visible, isChallengeShown]);
  useImperativeHandle(ref, () => ({ open, close, getToken }));

  const onMessage = ({ nativeEvent }: { nativeEvent: { data: string } }) => {
    let message: PageMessage;
    try {
      message = JSON.parse(nativeEvent.data);
    } catch (error) {
      request.current?.reject(error);
      return;
    }
    // With a normal widget the checkbox is still there after the challenge closes, so the modal
    // stays open for another try.
    if (message.close && isInvisible) hide();
    if (message.load) {
      onLoad?.();
      // Nobody can tick an invisible widget, so the app starts it. A normal one now waits for the
      // customer, so the else branch stops the timeout.
      if (isInvisible) webView.current?.injectJavaScript('window.rnRecaptcha.execute(); true;');
      else setIsChallengeShown(true);
      setLoading(false);
    }
    if (message.challenge) setIsChallengeShown(true);
    if (message.expire) onExpire?.();
    if (message.error) {
      // Hiding doesn't settle the request, so the rejection below still comes before the last
      // line's `resolve(undefined)`, which then does nothing.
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
    // Must be last, because the same message may have "close" and the token.
    if (closed.current) request.current?.resolve(undefined);
  };

  return { visible, loading, webView, close, onMessage };
}
