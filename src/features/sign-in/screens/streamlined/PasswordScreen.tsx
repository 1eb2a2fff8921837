import type { StackScreenProps } from '@react-navigation/stack';
import { useContext } from 'react';
import { View } from 'react-native';
import { trackEvent } from '@/analytics';
import { getsmsLoginFlowEnabled } from '@/core/configuration/globalConfig';
import { REQUEST_FAILED } from '@/core/constants';
import { handleServiceError } from '@/core/http/serviceErrors';
import { useAppSelector } from '@/core/store/hooks';
import { Radio, Text } from '@/design-system';
import { leaveScreen } from '@/navigation/leaveScreen';
import { useLatest } from '@/platform/press/useLatest';
import { useCaptcha } from '@/core/captcha/useCaptcha';
import { EmailDisplay } from '../../components/EmailDisplay';
import { FailureBanner } from '../../components/FailureBanner';
import { closeAuthModal } from '../../state/closeAuthModal';
import { reportSignIn, signInPage } from '../../state/reportSignIn';
import { OneTimePasscodeStatuses, StreamlinedLoginContext } from '../../state/StreamlinedLoginContext';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';
import { useSendCode } from '../../state/useSendCode';
import { useSignInMutation } from '../../state/useSignInMutation';
import { PasswordForm } from './PasswordForm';
import { SendCodeForm } from './SendCodeForm';
import { StepScreen } from './StepScreen';

const wrongPasswordCodes = ['1001', '1036'];

const isWrongPassword = (error: unknown) => wrongPasswordCodes.includes(handleServiceError(error).errorCode);

const getFailureText = (error: unknown) =>
  isWrongPassword(error)
    ? 'We do not recognize that username and password combination. Please try again.'
    : handleServiceError(error).errorMessage || REQUEST_FAILED;

/** Signs in with the password, or sends a one-time code by e-mail or text message. */
export function PasswordScreen({ navigation, route }: StackScreenProps<StreamlinedRoutes, 'PasswordScreen'>) {
  const { params } = route;
  const { email, phoneNumber, loginMethod, loginFlow } = params;
  const {
    loginMode: chosenMode,
    setLoginMode,
    setOneTimePasscodeStatus,
  } = useContext(StreamlinedLoginContext);
  const isSmsOffered = !!useAppSelector(getsmsLoginFlowEnabled) && !!phoneNumber;
  // The customer may have chosen text messages for another account, or before they were switched off.
  const loginMode = chosenMode === 'use-one-time-sms' && !isSmsOffered ? 'use-one-time-passcode' : chosenMode;
  const { captcha, sendWithCaptcha } = useCaptcha();
  const code = useSendCode(sendWithCaptcha);
  const signIn = useSignInMutation({
    ...params,
    sendWithCaptcha,
    onMutationSuccess: () => closeAuthModal('StreamlinedLogin', params.numberOfScreensToGoBack),
    onSuccess: (identity) => reportSignIn('Login:Password', params, identity),
    onError: (body) =>
      body &&
      trackEvent(
        'signInFailure',
        {
          errorCode: body.errorCode,
          errorMsg: body.errorMessageDefault,
          errorMsgType: 'Sign In Failure',
          loginMethod,
          loginFlow,
          ...signInPage,
        },
        false,
      ),
  });

  const isBySms = loginMode === 'use-one-time-sms';
  const latestMode = useLatest(loginMode);
  const handleSendCode = () => {
    setOneTimePasscodeStatus(OneTimePasscodeStatuses.FIRST_CODE);
    void code.requestCode(email, isBySms, () => {
      // The customer may have chosen another option meanwhile, and be typing the password.
      if (latestMode.current !== loginMode) return;
      leaveScreen(navigation, () =>
        navigation.navigate('CodeSentScreen', { ...params, loginMethod: isBySms ? 'SMS OTP' : 'EMAIL OTP' }),
      );
    });
  };

  const options = [
    isSmsOffered && (['use-one-time-sms', `Text code to ${phoneNumber}`, 'sms-otp-radio-button'] as const),
    ['use-one-time-passcode', 'Email me a sign-in code', 'email-otp-radio-button'] as const,
    ['use-password', 'Enter my password', 'password-radio-button'] as const,
  ].filter((option) => option !== false);

  const withPassword = loginMode === 'use-password';
  const failure = withPassword
    ? !!signIn.error && getFailureText(signIn.error)
    : code.hasFailed && REQUEST_FAILED;
  return (
    <StepScreen navigation={navigation} title="Choose a Sign-In Option">
      <EmailDisplay email={email} onChangeClick={() => navigation.popToTop()} />
      <FailureBanner text={failure} onClose={withPassword ? signIn.reset : code.dismissFailure} />
      <Text size="087">Enter your password, or sign in with a code instead.</Text>
      <View role="radiogroup">
        {options.map(([mode, label, testID]) => (
          <Radio
            key={mode}
            value={mode}
            label={label}
            checked={loginMode === mode}
            onToggle={() => setLoginMode(mode)}
            attributes={{ testID }}
          />
        ))}
      </View>
      {withPassword ? (
        <PasswordForm
          login={email}
          isSigningIn={signIn.isLoading}
          isPasswordWrong={!!signIn.error && isWrongPassword(signIn.error)}
          onForgotPassword={() => navigation.navigate('ForgotPasswordScreen', params)}
          onSubmit={(password) => void signIn.mutate({ username: email, password })}
        />
      ) : (
        <SendCodeForm isBySms={isBySms} onSend={handleSendCode} />
      )}
      {captcha}
    </StepScreen>
  );
}
