import type { LoginRouteParams } from '@/navigation/routes';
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

export type StreamlinedRoutes = {
  EmailScreen: LoginRouteParams | undefined;
  PasswordScreen: StreamlinedStepParams;
  CodeSentScreen: StreamlinedStepParams;
  ForgotPasswordScreen: StreamlinedStepParams;
  ResetPasswordScreen: StreamlinedStepParams;
  CompleteAccountScreen: StreamlinedStepParams;
  CreateAccountScreen: StreamlinedStepParams;
};
