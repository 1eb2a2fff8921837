import { useRef } from 'react';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { CaptchaModal } from './CaptchaModal';
import type { CaptchaHandle } from './useCaptchaPage';

/** Lets the customer prove that they are human before something is sent. The screen draws `captcha` anywhere. */
export function useCaptcha() {
  const modal = useRef<CaptchaHandle>(null);

  /**
   * Sends with a token where one is wanted. Resolves to false when the customer puts the captcha away: then nothing was
   * sent. A captcha that fails is a failure like that of the request.
   */
  async function sendAsHuman(isEnforced: boolean, send: (token?: string) => Promise<void>): Promise<boolean> {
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
  return { captcha, sendAsHuman };
}

export type SendAsHuman = ReturnType<typeof useCaptcha>['sendAsHuman'];
