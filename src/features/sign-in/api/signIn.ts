import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { postQuestion } from '@/core/http/requests';
import { acceptSignIn } from '@/core/session/loginState';

export interface SignInCredentials {
  /** An e-mail address or a user name. */
  username: string;
  password?: string;
  /** A one-time code in place of the password. */
  otpCode?: string;
  googleRecaptchaToken?: string;
}

async function post(url: string, body: object): Promise<void> {
  try {
    // Nobody waits for minutes, and an answer that came later would still sign them in.
    await postQuestion(url, body);
  } catch (error) {
    notifyAboutError(error);
    throw error;
  }
}

/** Fails where they don't open the account. Whoever is signed in to it stays so. */
export const checkCredentials = ({ username, password, otpCode, googleRecaptchaToken }: SignInCredentials) =>
  post(URLBuilderNew.getLoginUserV2(), {
    login: username,
    password,
    otp: otpCode,
    autoLogin: 'true',
    googleRecaptchaToken,
  });

/** The cookies of the reply sign the customer in. */
export async function signIn(credentials: SignInCredentials): Promise<void> {
  await checkCredentials(credentials);
  acceptSignIn();
}

interface SendCodeRequest {
  loginId: string;
  /** The back end spells it so. */
  googlRecaptchaToken?: string;
  /** Left out, the code goes by e-mail. */
  destination?: 'SMS';
}

/** Has a one-time code sent to the customer. */
export const sendCode = (request: SendCodeRequest) => post(URLBuilderRA.getOTPUrl(), request);

/** For whoever has just signed in with a code. */
export const resetPassword = (password: string) => post(URLBuilderRA.resetPasswordUrl(), { password });
