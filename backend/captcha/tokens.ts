import { randomBytes } from 'node:crypto';
import type { State } from '../server/state';

export const giveToken = ({ captchaTokens }: State) => {
  const token = `03A${randomBytes(24).toString('base64url')}`;
  captchaTokens.add(token);
  return token;
};

/** A token that the captcha gave out counts once. */
export const redeemToken = ({ captchaTokens }: State, token = '') => captchaTokens.delete(token);
