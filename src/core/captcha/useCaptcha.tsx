import { useRef } from 'react';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { CaptchaModal } from './CaptchaModal';
import type { CaptchaHandle } from './useCaptchaPage';

/** Asks for a captcha before a request. The screen must render `captcha`. */
export function useCaptcha() {
  const modal = useRef<CaptchaHandle>(null);

  /**
   * Calls `send` with a captcha token if one is required. Resolves to false if the customer closes the captcha: nothing was
   * sent then. Rejects if the captcha or the request fails.
   */
  async function sendWithCaptcha(
    isEnforced: boolean,
    send: (token?: string) => Promise<void>,
  ): Promise<boolean> {
    if (!isEnforced) {
      await send();
      return true;
    }
    const result = await modal.current?.getToken();
    if (!result) return false;
    if (!result.token) throw new Error('The captcha gave no token');
    await send(result.token);
    return true;
  }

  const captcha = (
    <CaptchaModal ref={modal} lang="en" size="invisible" theme="light" baseUrl={ServiceModuleBridge.kvUrl} />
  );
  return { captcha, sendWithCaptcha };
}

export type SendWithCaptcha = ReturnType<typeof useCaptcha>['sendWithCaptcha'];
