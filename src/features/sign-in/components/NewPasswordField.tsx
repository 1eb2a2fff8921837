import { type FieldPath, type FieldValues, type UseFormReturn, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { FormControl } from '@/design-system';
import { findMissing } from '../state/passwordSchema';
import { PasswordField } from './PasswordField';
import { PasswordRules } from './PasswordRules';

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
