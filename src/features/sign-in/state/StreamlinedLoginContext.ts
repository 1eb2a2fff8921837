import { createContext } from 'react';
import type { SignUpFormValues } from '@/features/rewards/state/signUpSchema';

export type LoginMode = 'use-password' | 'use-one-time-passcode' | 'use-one-time-sms';

export const OneTimePasscodeStatuses = {
  NOT_REQUESTED: 'not-requested',
  INVALID_CODE: 'invalid-code',
  FIRST_CODE: 'first-code',
  REPEAT_CODE: 'repeat-code',
  FORGOT_PASSWORD_CODE: 'forgot-password-code',
  FORGOT_PASSWORD_REPEAT_CODE: 'forgot-password-repeat-code',
} as const;

export type OneTimePasscodeStatus = (typeof OneTimePasscodeStatuses)[keyof typeof OneTimePasscodeStatuses];

interface StreamlinedLogin {
  /** How the customer wants to sign in. */
  loginMode: LoginMode;
  setLoginMode: (mode: LoginMode) => void;
  oneTimePasscodeStatus: OneTimePasscodeStatus;
  setOneTimePasscodeStatus: (status: OneTimePasscodeStatus) => void;
  /** The form of a new account, kept while the customer goes back to correct the e-mail address. */
  person: SignUpFormValues;
  setPerson: (person: SignUpFormValues) => void;
}

export const emptyPerson: SignUpFormValues = { firstName: '', lastName: '', zipCode: '', phoneNumber: '' };

/** The state that the steps share while the flow is open. */
export const StreamlinedLoginContext = createContext<StreamlinedLogin>({
  loginMode: 'use-password',
  setLoginMode: () => {},
  oneTimePasscodeStatus: OneTimePasscodeStatuses.NOT_REQUESTED,
  setOneTimePasscodeStatus: () => {},
  person: emptyPerson,
  setPerson: () => {},
});
