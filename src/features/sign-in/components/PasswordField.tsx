import { useState } from 'react';
import { type FieldPath, type FieldValues, type UseFormReturn, useWatch } from 'react-hook-form';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { useScreenReaderEnabled } from '@/components/kv-mobile-components/hooks/useScreenReaderEnabled';
import { FormControl, Icon, PasswordHidden, PasswordShow } from '@/design-system';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import { getPasswordErrors } from '../state/passwordSchema';
import { FormField } from './FormField';
import { PasswordRules } from './PasswordRules';

interface ShowIconProps {
  shouldShowPassword: boolean;
  setShouldShowPassword: (shouldShow: boolean) => void;
}

/**
 * The button that shows or hides the password. Customers with a screen reader don't get it, because the screen reader
 * would read the password aloud.
 */
export function ShowIcon({ shouldShowPassword, setShouldShowPassword }: ShowIconProps) {
  if (useScreenReaderEnabled()) return null;
  return (
    <Pressable
      role="button"
      aria-label={shouldShowPassword ? 'Hide password' : 'Show password'}
      testID={shouldShowPassword ? 'hide-password-button' : 'show-password-button'}
      onPress={ignoreDoubleTap(() => setShouldShowPassword(!shouldShowPassword))}
      style={styles.button}
    >
      <Icon svg={shouldShowPassword ? PasswordHidden : PasswordShow} />
    </Pressable>
  );
}

interface PasswordFieldProps<Values extends FieldValues> {
  form: UseFormReturn<Values>;
  name: FieldPath<Values>;
  /** Password managers fill in a current password, and suggest a new one. */
  kind: 'current-password' | 'new-password';
  serverError?: string | false;
  hidesError?: boolean;
  /** Called when the customer submits from the keyboard. */
  onSubmit?: () => void;
}

export function PasswordField<Values extends FieldValues>({
  kind,
  onSubmit,
  ...field
}: PasswordFieldProps<Values>) {
  const [shouldShowPassword, setShouldShowPassword] = useState(false);
  return (
    <FormField
      {...field}
      label="Password"
      testID="password-text-field"
      type={shouldShowPassword ? 'text' : 'password'}
      endElement={
        <ShowIcon shouldShowPassword={shouldShowPassword} setShouldShowPassword={setShouldShowPassword} />
      }
      inputAttributes={{
        autoComplete: kind,
        autoCapitalize: 'none',
        autoCorrect: false,
        onSubmitEditing: onSubmit,
      }}
    />
  );
}

interface NewPasswordFieldProps<Values extends FieldValues> {
  form: UseFormReturn<Values>;
  name: FieldPath<Values>;
}

/** Shows the password rules instead of error messages. */
export function NewPasswordField<Values extends FieldValues>({ form, name }: NewPasswordFieldProps<Values>) {
  const password: string = useWatch({ control: form.control, name });
  const isReady = getPasswordErrors(password).length === 0;
  return (
    <>
      <FormControl hasSuccess={isReady}>
        <View>
          <PasswordField form={form} name={name} kind="new-password" hidesError />
          <FormControl.Success>Your password is ready to go!</FormControl.Success>
        </View>
      </FormControl>
      <PasswordRules password={password} />
    </>
  );
}

/**
 * Password managers look for a login next to a password field, so this adds an invisible one. It isn't `readOnly`,
 * because Android tells password managers only about editable fields.
 */
export const LoginForPasswordManager = ({ login }: { login: string }) => (
  <TextInput
    value={login}
    autoComplete="username"
    focusable={false}
    tabIndex={-1}
    aria-hidden
    importantForAccessibility="no-hide-descendants"
    style={styles.hidden}
  />
);

const styles = StyleSheet.create({
  // The touch target is 44 wide, the icon 24.
  button: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
  hidden: { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0 },
});
