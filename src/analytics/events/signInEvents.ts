/*
 * Types the events of signing in, creating an account and linking rewards.
 */
import type { Link, PageFields } from './eventData';

/** All of them include their own page fields. */
export interface SignInEvents {
  successfulLogin: PageFields &
    Link & { loginInteractionMethod: string | undefined; loginMethod: string | undefined };
  signInFailure: PageFields & {
    /**
     * Undefined is allowed but the key is not optional, so a caller without a code must say so
     * explicitly.
     */
    errorCode: string | undefined;
    errorMsg: string | undefined;
    errorMsgType: 'Sign In Failure';
    loginMethod: string | undefined;
    loginFlow: string | undefined;
  };
  resendOneTimeCode: PageFields & { loginFlow: string | undefined };
  createAccountFailure: PageFields & {
    errorMsgType: 'create account failure';
    loginMethod: string | undefined;
  };
  linkRewards: PageFields & Link & { loginFlow: string | undefined };
}
