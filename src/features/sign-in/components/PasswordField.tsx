import { useState } from 'react';
import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { FormField } from './FormField';
import { ShowIcon } from './ShowIcon';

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
