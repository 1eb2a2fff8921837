import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { View } from 'react-native';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { REQUEST_FAILED } from '@/core/constants';
import { Button, Radio, Text } from '@/design-system';
import { hasErrors } from '@/features/rewards/state/formChecks';
import { useCaptcha } from '@/core/captcha/useCaptcha';
import { EmailDisplay } from '../../components/EmailDisplay';
import { FailureBanner } from '../../components/FailureBanner';
import { LoginForPasswordManager, NewPasswordField } from '../../components/PasswordField';
import { useSchemaForm } from '../../components/useSchemaForm';
import { closeAuthModal } from '../../state/closeAuthModal';
import { PasswordSchema } from '../../state/passwordSchema';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';
import { useResetPassword } from '../../state/useResetPassword';
import { StepScreen } from './StepScreen';

const choices = [
  ['keep-password', 'Sign in and keep current password'],
  ['reset-password', 'Create a new password'],
] as const;

/** A component of its own, so that the typed password is dropped when the customer decides to keep the old one. */
function ResetForm({ login, reset }: { login: string; reset: ReturnType<typeof useResetPassword> }) {
  const form = useSchemaForm(PasswordSchema, { password: '' });
  return (
    <>
      <LoginForPasswordManager login={login} />
      <NewPasswordField form={form} name="password" />
      <Button
        size="large"
        loading={reset.isLoading}
        disabled={hasErrors(form.formState.errors)}
        onPress={() => void form.handleSubmit(({ password }) => reset.mutate(password))()}
        attributes={{ testID: 'cta-reset-password-button' }}
      >
        Reset Password
      </Button>
    </>
  );
}

/** Lets a customer who has signed in with a one-time code set a new password. */
export function ResetPasswordScreen({
  navigation,
  route,
}: StackScreenProps<StreamlinedRoutes, 'ResetPasswordScreen'>) {
  const { email, numberOfScreensToGoBack } = route.params;
  const [choice, setChoice] = useState<(typeof choices)[number][0]>('keep-password');
  const { showSnackbar } = useOrvexSnackbar();
  const close = (text: string) => {
    closeAuthModal('StreamlinedLogin', numberOfScreensToGoBack);
    showSnackbar({ text });
  };
  const { captcha, sendWithCaptcha } = useCaptcha();
  const reset = useResetPassword({
    username: email,
    sendWithCaptcha,
    onSuccess: () => close('Your password has successfully been reset and you are now signed in.'),
  });

  return (
    <StepScreen navigation={navigation} title="Forgot Password">
      <EmailDisplay email={email} onChangeClick={navigation.goBack} />
      <FailureBanner text={!!reset.error && REQUEST_FAILED} onClose={reset.reset} />
      <Text size="087">Enter your password, or sign in with a code instead.</Text>
      <View role="radiogroup">
        {choices.map(([value, label]) => (
          <Radio
            key={value}
            value={value}
            label={label}
            checked={choice === value}
            onToggle={() => setChoice(value)}
            attributes={{ testID: `${value}-radio-button` }}
          />
        ))}
      </View>
      {choice === 'keep-password' ? (
        <Button
          size="large"
          onPress={() => close('You have successfully signed in.')}
          attributes={{ testID: 'cta-sign-in-button' }}
        >
          Sign In
        </Button>
      ) : (
        <ResetForm login={email} reset={reset} />
      )}
      {captcha}
    </StepScreen>
  );
}
