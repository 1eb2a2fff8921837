import type { StackScreenProps } from '@react-navigation/stack';
import { useContext, useEffect } from 'react';
import { SCREENS, trackScreen } from '@/analytics';
import { LOADING_TAGS, REQUEST_FAILED } from '@/core/constants';
import { useIsLoading } from '@/core/store/hooks';
import { Button, Link, Text } from '@/design-system';
import { leaveScreen } from '@/navigation/leaveScreen';
import { useCaptcha } from '@/core/captcha/useCaptcha';
import { EmailDisplay } from '../../components/EmailDisplay';
import { FailureBanner } from '../../components/FailureBanner';
import { OneTimePasscodeStatuses, StreamlinedLoginContext } from '../../state/StreamlinedLoginContext';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';
import { useSendCode } from '../../state/useSendCode';
import { StepScreen } from './StepScreen';

/** Sends a one-time code to a customer who has forgotten their password. */
export function ForgotPasswordScreen({
  navigation,
  route,
}: StackScreenProps<StreamlinedRoutes, 'ForgotPasswordScreen'>) {
  const { params } = route;
  const { email, loginFlow, loginInteractionMethod, loginMethod } = params;
  const { setOneTimePasscodeStatus } = useContext(StreamlinedLoginContext);
  const { captcha, sendWithCaptcha } = useCaptcha();
  const code = useSendCode(sendWithCaptcha);

  useEffect(() => {
    void trackScreen(SCREENS.GenericStreamlineScreen, {
      loginFlow,
      loginInteractionMethod,
      loginMethod,
      event_name: 'forgotPassword',
    });
  }, [loginFlow, loginInteractionMethod, loginMethod]);

  const send = () => {
    setOneTimePasscodeStatus(OneTimePasscodeStatuses.FORGOT_PASSWORD_CODE);
    void code.requestCode(email, false, () =>
      leaveScreen(navigation, () => navigation.navigate('CodeSentScreen', params)),
    );
  };

  return (
    <StepScreen navigation={navigation} title="Forgot Password">
      <EmailDisplay email={email} onChangeClick={() => navigation.popToTop()} />
      <FailureBanner text={code.hasFailed && REQUEST_FAILED} onClose={code.dismissFailure} />
      <Text size="087">We’ll send a one-time code you can use to sign in or reset your password.</Text>
      <Button
        size="large"
        loading={useIsLoading(LOADING_TAGS.SENDING_OTP_CODE)}
        onPress={send}
        attributes={{ testID: 'send-code-button' }}
      >
        Send Code
      </Button>
      <Text size="087">
        Remember your password?{' '}
        <Link
          onPress={navigation.goBack}
          style={{ fontWeight: '700' }}
          attributes={{ testID: 'sign-in-link', accessibilityHint: 'Go back' }}
        >
          Sign in
        </Link>
      </Text>
      {captcha}
    </StepScreen>
  );
}
