import type { SendWithCaptcha } from '@/core/captcha/useCaptcha';
import { getLoginRecaptchaEnabled } from '@/core/configuration/globalConfig';
import { getState } from '@/core/store/storeAccess';
import type { SignInCredentials } from '../api/signIn';

/** Sends a login, with a captcha if the remote configuration requires it. */
export const sendLogin = (
  sendWithCaptcha: SendWithCaptcha,
  send: (credentials: SignInCredentials) => Promise<void>,
  credentials: SignInCredentials,
) =>
  sendWithCaptcha(!!getLoginRecaptchaEnabled(getState()), (googleRecaptchaToken) =>
    send({ ...credentials, googleRecaptchaToken }),
  );
