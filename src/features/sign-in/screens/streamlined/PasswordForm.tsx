import { StyleSheet, View } from 'react-native';
import { Button, Link } from '@/design-system';
import { hasErrors } from '@/features/rewards/state/formChecks';
import { LoginForPasswordManager, PasswordField } from '../../components/PasswordField';
import { useSchemaForm } from '../../components/useSchemaForm';
import { CurrentPasswordSchema } from '../../state/signInForms';

interface PasswordFormProps {
  login: string;
  isSigningIn: boolean;
  isPasswordWrong: boolean;
  onForgotPassword: () => void;
  onSubmit: (password: string) => void;
}

export function PasswordForm({
  login,
  isSigningIn,
  isPasswordWrong,
  onForgotPassword,
  onSubmit,
}: PasswordFormProps) {
  const form = useSchemaForm(CurrentPasswordSchema, { password: '' });
  const submit = () => void form.handleSubmit(({ password }) => onSubmit(password))();
  return (
    <View style={styles.form}>
      <LoginForPasswordManager login={login} />
      <PasswordField
        form={form}
        name="password"
        kind="current-password"
        onSubmit={submit}
        serverError={isPasswordWrong && 'Incorrect password.'}
      />
      <Link size="small" onPress={onForgotPassword} attributes={{ testID: 'forgot-password-button' }}>
        Forgot password
      </Link>
      <Button
        size="large"
        loading={isSigningIn}
        disabled={hasErrors(form.formState.errors)}
        onPress={submit}
        attributes={{ testID: 'cta-sign-in-button' }}
      >
        Sign in
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
