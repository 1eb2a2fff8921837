import type { CustomerLookupReply } from '@/features/rewards/api/customerLookup';
import type { LookUpMyIDFormValues } from '@/features/rewards/state/lookUpMyIDSchema';
import type { LoginRouteParams } from '@/navigation/routes';
import type { CreateAccountBody } from './createAccountSchema';
import type { LoginFlow } from './loginFlow';

/** Each step passes its parameters on to the next one and adds to them. */
export interface StreamlinedStepParams extends LoginRouteParams {
  /** The login as it was typed: an e-mail address or a user name. */
  email: string;
  phoneNumber?: string;
  loginFlow?: LoginFlow;
  /** For analytics. "SMS OTP" also means that the code was sent to the phone. */
  loginMethod?: 'Username' | 'Email' | 'EMAIL OTP' | 'SMS OTP';
}

/** The rewards account to link to the new online account. */
export interface CreateAccountParams extends StreamlinedStepParams {
  rewardsID?: string;
  /** Identifies an account that was found by a search. */
  rewardsLinkingId?: string;
  /** The screen where the customer chose the account. Going back opens it again. */
  rewardsSource?: 'EnterMyIDScreen' | 'LookupMyIDScreen';
}

export type StreamlinedRoutes = {
  /** After a return from `CreateAccountScreen`, these contain the chosen rewards account. */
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
