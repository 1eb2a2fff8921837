/*
 * Signs the customer in with a one-time code, either to finish the login or as the step before
 * choosing a new password. Which of the two applies is fixed when the screen mounts. The shared
 * status moves on afterwards, to a rejected or a repeated code, and `CodeBanner` reads it together
 * with the errors of the sign-in and of the resend. The sign-in and the resend share one captcha,
 * which is rendered at the end of the screen.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useContext, useEffect, useState } from 'react';
import { SCREENS, trackEvent, trackScreen } from '@/analytics';
import { getsmsLoginFlowEnabled } from '@/core/configuration/globalConfig';
import { REQUEST_FAILED } from '@/core/constants';
import { useAppSelector } from '@/core/store/hooks';
import { Button, Link, Text } from '@/design-system';
import { hasErrors } from '@/features/rewards/state/formChecks';
import { useCaptcha } from '@/core/captcha/useCaptcha';
import { EmailDisplay } from '../../components/EmailDisplay';
import { FormField } from '../../components/FormField';
import { useSchemaForm } from '../../components/useSchemaForm';
import { closeAuthModal } from '../../state/closeAuthModal';
import { reportSignIn, signInPage } from '../../state/reportSignIn';
import { OneTimePasscodeSchema } from '../../state/signInForms';
import {
  type LoginMode,
  OneTimePasscodeStatuses as Statuses,
  StreamlinedLoginContext,
} from '../../state/StreamlinedLoginContext';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';
import { useSendCode } from '../../state/useSendCode';
import { useSignInMutation } from '../../state/useSignInMutation';
import { CodeBanner } from './CodeBanner';
import { OtherSignInOptions } from './OtherSignInOptions';
import { StepScreen } from './StepScreen';

/** Signs the customer in with the one-time code that was sent. */
export function CodeSentScreen({ navigation, route }: StackScreenProps<StreamlinedRoutes, 'CodeSentScreen'>) {
  const { params } = route;
  const { email, phoneNumber, loginMethod, loginFlow, loginInteractionMethod } = params;
  const { oneTimePasscodeStatus, setOneTimePasscodeStatus, setLoginMode } =
    useContext(StreamlinedLoginContext);
  // The value when the step opened. The status changes later.
  const [isPasswordForgotten] = useState(oneTimePasscodeStatus === Statuses.FORGOT_PASSWORD_CODE);
  // Both are needed: the feature must be switched on and there must be a number to send to.
  const isSmsOffered = !!useAppSelector(getsmsLoginFlowEnabled) && !!phoneNumber;
  const isBySms = loginMethod === 'SMS OTP';
  // Used only in the banner's text. "SMS OTP" with a number gives the number; any other method, or
  // a missing number, gives the email.
  const destination = (isBySms && phoneNumber) || email;

  const form = useSchemaForm(OneTimePasscodeSchema, { oneTimePasscode: '' });
  const { captcha, sendWithCaptcha } = useCaptcha();
  // Gets the same `sendWithCaptcha` as the sign-in below, so both requests go through the one
  // `captcha` element.
  const code = useSendCode(sendWithCaptcha);
  const signIn = useSignInMutation({
    ...params,
    sendWithCaptcha,
    // A forgotten password leads on to the reset step with the same parameters. Otherwise the
    // login is finished and the whole modal closes.
    onMutationSuccess: () =>
      isPasswordForgotten
        ? navigation.navigate('ResetPasswordScreen', params)
        : closeAuthModal('StreamlinedLogin', params.numberOfScreensToGoBack),
    onSuccess: (identity) => reportSignIn('Login: OTP', params, identity),
    // Replaces the "code sent" status, for which the banner has a success message. Otherwise that
    // old message would return as soon as a resend clears the error, before any new code had been
    // sent.
    onError: () => setOneTimePasscodeStatus(Statuses.INVALID_CODE),
  });

  // Runs on opening and again only if one of these three values changes, so typing a code or a
  // rejected one doesn't count as another attempt.
  useEffect(() => {
    void trackScreen(SCREENS.GenericStreamlineScreen, {
      event_name: 'oneTimeCodeAttempt',
      loginFlow,
      loginInteractionMethod,
      loginMethod,
    });
  }, [loginFlow, loginInteractionMethod, loginMethod]);

  // `signIn.data` stays filled while this screen remains mounted under the reset step, so a second
  // press moves on without sending the used code. A resend clears it, and the new code is then
  // submitted as usual.
  const submit = form.handleSubmit(({ oneTimePasscode }) =>
    // A code works only once. A customer who returns from `ResetPasswordScreen` is already signed in.
    isPasswordForgotten && signIn.data
      ? navigation.navigate('ResetPasswordScreen', params)
      : signIn.mutate({ username: email, otpCode: oneTimePasscode }),
  );
  const handleResendCode = () => {
    // `CodeBanner` ranks a sign-in error above the status, so an old rejection would hide the news
    // of the new code. The form is reset as well, because the code typed so far belongs to the
    // earlier message.
    signIn.reset();
    form.reset();
    void code.requestCode(email, isBySms, () => {
      // Set inside the callback rather than after the call, so that the banner doesn't announce a
      // code while the request is still under way. Both statuses show the same message; they
      // differ in which of the two cases they record.
      setOneTimePasscodeStatus(
        isPasswordForgotten ? Statuses.FORGOT_PASSWORD_REPEAT_CODE : Statuses.REPEAT_CODE,
      );
      trackEvent('resendOneTimeCode', { loginFlow, ...signInPage }, false);
    });
  };
  // `goBack` carries no parameters, so the chosen mode travels through the context instead.
  const goBackToPassword = (mode: LoginMode) => {
    setLoginMode(mode);
    // The password screen keeps its own parameters: `loginMethod` says how this code was sent, not the next one.
    navigation.goBack();
  };

  // The ways back differ in depth. Changing the email returns to the first screen of the stack,
  // "Sign in" under a forgotten password drops two screens, and choosing another sign-in option
  // drops one.
  return (
    <StepScreen navigation={navigation} title={isPasswordForgotten ? 'Forgot Password' : 'Welcome Back!'}>
      <EmailDisplay email={email} onChangeClick={() => navigation.popToTop()} />
      <CodeBanner
        signInError={signIn.error}
        resendFailure={code.hasFailed && REQUEST_FAILED}
        status={oneTimePasscodeStatus}
        destination={destination}
      />
      <Text size="087">
        {isBySms
          ? `Enter your verification code sent to ${phoneNumber} to sign in.`
          : 'Enter your verification code to sign in.'}
      </Text>
      <FormField
        form={form}
        name="oneTimePasscode"
        label="Verification Code"
        testID="otp-text-field"
        type="number"
        mask="999999"
        inputAttributes={{ autoComplete: 'one-time-code', onSubmitEditing: () => void submit() }}
      />
      <Link size="small" onPress={handleResendCode} style={{ alignSelf: 'flex-end' }}>
        Resend Code
      </Link>
      <Button
        loading={signIn.isLoading}
        disabled={hasErrors(form.formState.errors)}
        onPress={() => void submit()}
        attributes={{ testID: 'cta-button' }}
      >
        {isPasswordForgotten ? 'Continue' : 'Sign in'}
      </Button>
      {isPasswordForgotten ? (
        <Text size="087">
          Remember your password?{' '}
          <Link
            onPress={() => navigation.pop(2)}
            style={{ fontWeight: '700' }}
            attributes={{ testID: 'sign-in-link' }}
          >
            Sign in
          </Link>
        </Text>
      ) : (
        <OtherSignInOptions isBySms={isBySms} isSmsOffered={isSmsOffered} onChoose={goBackToPassword} />
      )}
      {captcha}
    </StepScreen>
  );
}
