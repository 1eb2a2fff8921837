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
    // A query has a timeout that aborts the request, so a late answer can't sign the customer in.
    await postQuery(url, body);
  } catch (error) {
    notifyAboutError(error);
    throw error;
  }
}

/** Rejects when the credentials are wrong. If the customer is signed in to this account, they stay signed in. */
export const checkCredentials = ({ username, password, otpCode, googleRecaptchaToken }: SignInCredentials) =>
  post(URLBuilderNew.getLoginUserV2(), {
    login: username,
    password,
    otp: otpCode,
    autoLogin: 'true',
    googleRecaptchaToken,
  });

/**
 * The cookies of the reply sign the customer in. A one-time code and a captcha work only once: if the answer is lost, a
 * retry is rejected, so the session shows whether the customer is signed in. A wrong password is always a failure.
 */
async function authenticate(credentials: SignInCredentials): Promise<void> {
  const wasGuest = !isUserLoggedSelector(getState());
  await checkCredentials(credentials).catch(async (error: unknown) => {
    const isWrongPassword = !credentials.otpCode && isUnauthorized(error);
    if (!wasGuest || isWrongPassword || !(await isSomebodySignedIn().catch(() => false))) throw error;
  });
}

const startSignIn = latestOnly();
const enqueue = createQueue();

/**
 * Signs the customer in. Only the latest sign-in counts. It waits for the earlier ones to end, because the session
 * belongs to the account that is answered last.
 */
export function signIn(credentials: SignInCredentials): Promise<void> {
  const isLatest = startSignIn();
  return enqueue(async () => {
    if (isLatest()) {
      await authenticate(credentials);
      if (isLatest()) return acceptSignIn();
      // A newer sign-in is waiting. If that is rejected, the customer must not stay signed in to this account.
      await post(URLBuilderNew.getLogoutUrl(), {}).catch(() => {});
    }
    throw new Error('The customer has begun another sign-in since.');
  });
}

/** Called when the customer starts again. A sign-in in flight no longer counts. */
export const cancelSignIn = () => void startSignIn();

interface SendCodeRequest {
  loginId: string;
  /** The back end expects this spelling. */
  googlRecaptchaToken?: string;
  /** By default, the code is sent by e-mail. */
  destination?: 'SMS';
}

export const sendCode = (request: SendCodeRequest) => post(URLBuilderRA.getOTPUrl(), request);

/** Works only after signing in with a one-time code. */
export const resetPassword = (password: string) => post(URLBuilderRA.resetPasswordUrl(), { password });
