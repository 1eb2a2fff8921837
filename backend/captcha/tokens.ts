import { randomBytes } from 'node:crypto';
import type { Context } from 'hono';
import { globalConfig } from '../configuration/globalConfig';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import type { State } from '../server/state';

type CaptchaSetting =
  `RECAPTCHA_ENFORCED_FOR_${'LOGIN' | 'USER_REGISTRATION' | 'SEND_CODE' | 'SEND_OTP_CODE' | 'GIFT_MERCH'}`;

export const issueToken = ({ captchaTokens }: State) => {
  const token = `03A${randomBytes(24).toString('base64url')}`;
  captchaTokens.add(token);
  return token;
};

/** Refuses a call without a valid captcha token, if all of these settings are on. A token can be used once. */
export const checkCaptcha = (c: Context<RetailerEnv>, token = '', ...settings: CaptchaSetting[]) => {
  const isRequired = settings.every((setting) => globalConfig(c.var)[setting] === 'true');
  if (!isRequired || c.var.state.captchaTokens.delete(token)) return undefined;
  return refuse(c, 400, {
    code: '1090',
    key: 'captchaFailed',
    message: 'We could not confirm that you are human. Please try again.',
  });
};
