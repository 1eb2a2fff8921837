import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { postQuery } from '@/core/http/requests';
import { isUnauthorized } from '@/core/http/serviceErrors';
import { latestOnly } from '@/core/latestOnly';
import { acceptSignIn } from '@/core/session/loginState';
import { isSomebodySignedIn } from '@/core/session/pageHeader';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { getState } from '@/core/store/storeAccess';
import { createQueue } from '@/core/createQueue';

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
    await postQuery(url, body);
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

/**
 * The cookies of the reply sign the customer in. A code and a captcha are good for one time: where an answer was lost, the
 * next try is refused, and only the session tells. A wrong password is wrong for sure.
 */
async function openAccount(credentials: SignInCredentials): Promise<void> {
  const wasGuest = !isUserLoggedSelector(getState());
  await checkCredentials(credentials).catch(async (error: unknown) => {
    const isWrongPassword = !credentials.otpCode && isUnauthorized(error);
    if (!wasGuest || isWrongPassword || !(await isSomebodySignedIn().catch(() => false))) throw error;
  });
}

const startSignIn = latestOnly();
const enqueue = createQueue();

/**
 * Signs the customer in. Whoever has left a slow sign-in for another one wants only that: it waits for the first to end,
 * else the session would belong to whoever is answered last.
 */
export function signIn(credentials: SignInCredentials): Promise<void> {
  const isLatest = startSignIn();
  return enqueue(async () => {
    if (isLatest()) {
      await openAccount(credentials);
      if (isLatest()) return acceptSignIn();
      // The next sign-in takes the session over, unless it is refused.
      await post(URLBuilderNew.getLogoutUrl(), {}).catch(() => {});
    }
    throw new Error('The customer has begun another sign-in since.');
  });
}

/** For whoever begins anew: a sign-in that is still under way is no longer wanted. */
export const withdrawSignIn = () => void startSignIn();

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
