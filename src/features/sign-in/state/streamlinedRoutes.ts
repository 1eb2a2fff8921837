import type { CustomerLookupReply } from '@/features/rewards/api/customerLookup';
import type { LookUpMyIDFormValues } from '@/features/rewards/state/lookUpMyIDSchema';
import type { LoginRouteParams } from '@/navigation/routes';
import type { CreateAccountBody } from './createAccountSchema';
import type { LoginFlow } from './loginFlow';

/** Each step hands on what it was given, and adds to it. */
export interface StreamlinedStepParams extends LoginRouteParams {
  /** The login as it was typed: an e-mail address or a user name. */
  email: string;
  phoneNumber?: string;
  loginFlow?: LoginFlow;
  /** For the reports. With "SMS OTP", the code went to the phone. */
  loginMethod?: 'Username' | 'Email' | 'EMAIL OTP' | 'SMS OTP';
}

/** The rewards account that the new online account shall take along. */
export interface CreateAccountParams extends StreamlinedStepParams {
  rewardsID?: string;
  /** Stands for the id of an account that was looked up. */
  rewardsLinkingId?: string;
  /** Where it was found: going back leads there again. */
  rewardsSource?: 'EnterMyIDScreen' | 'LookupMyIDScreen';
}

export type StreamlinedRoutes = {
  /** Whoever comes back from opening an account brings its rewards account along. */
  EmailScreen: Partial<CreateAccountParams> | undefined;
  PasswordScreen: StreamlinedStepParams;
  CodeSentScreen: StreamlinedStepParams;
  ForgotPasswordScreen: StreamlinedStepParams;
  ResetPasswordScreen: StreamlinedStepParams;
  CompleteAccountScreen: StreamlinedStepParams;
  CreateAccountScreen: CreateAccountParams;
  EnterMyIDScreen: CreateAccountParams;
  LookupMyIDScreen: CreateAccountParams;
  ChooseRewardsIDScreen: CreateAccountParams & {
    lookupPayload: LookUpMyIDFormValues;
    firstBatch: CustomerLookupReply;
  };
  SecurityQuestionScreen: CreateAccountParams & { rewardsNumber: string; authInfo: CreateAccountBody };
};
