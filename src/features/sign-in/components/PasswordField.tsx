import { useState } from 'react';
import { type FieldPath, type FieldValues, type UseFormReturn, useWatch } from 'react-hook-form';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { useScreenReaderEnabled } from '@/components/kv-mobile-components/hooks/useScreenReaderEnabled';
import { FormControl, Icon, PasswordHidden, PasswordShow } from '@/design-system';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import { findMissing } from '../state/passwordSchema';
import { FormField } from './FormField';
import { PasswordRules } from './PasswordRules';

interface ShowIconProps {
  shouldShowPassword: boolean;
  setShouldShowPassword: (shouldShow: boolean) => void;
}

/** Stands at the end of a password field. With a screen reader on, the password is never read out. */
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
  /** Password managers fill in the one and make up the other. */
  kind: 'current-password' | 'new-password';
  refusal?: string | false;
  hidesMessage?: boolean;
  /** The keyboard's button does it too. */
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

/** The rules under the field take the place of its messages. */
export function NewPasswordField<Values extends FieldValues>({ form, name }: NewPasswordFieldProps<Values>) {
  const password: string = useWatch({ control: form.control, name });
  const isReady = findMissing(password).length === 0;
  return (
    <>
      <FormControl hasSuccess={isReady}>
        <View>
          <PasswordField form={form} name={name} kind="new-password" hidesMessage />
          <FormControl.Success>Your password is ready to go!</FormControl.Success>
        </View>
      </FormControl>
      <PasswordRules password={password} />
    </>
  );
}

/**
 * Password managers look for a login next to a password. Here it is known already. It isn't `readOnly`: Android tells them
 * only of fields that they could fill in.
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
  // 44 to press, 24 to see.
  button: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
  hidden: { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0 },
});
