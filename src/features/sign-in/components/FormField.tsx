import type { ComponentProps, ReactNode } from 'react';
import {
  type FieldPath,
  type FieldValues,
  type PathValue,
  useController,
  type UseFormReturn,
} from 'react-hook-form';
import { type TextInput, type TextInputProps, View } from 'react-native';
import { MaskedInput } from '@/components/kv-mobile-components/text-field/MaskedInput';
import { CheckmarkCircle, FormControl, Icon, TextField } from '@/design-system';
import { hasErrors, hasValues } from '@/features/rewards/state/formChecks';

/** The check mark at the end of a valid field. */
export const getIcon = (errors: object, values: Record<string, string>, name: string) =>
  !hasErrors(errors, name) && hasValues(values, name) ? (
    <Icon svg={CheckmarkCircle} attributes={{ testID: 'checkmark-circle-icon' }} />
  ) : undefined;

type Field = ComponentProps<typeof TextField>;

interface FormFieldProps<Values extends FieldValues> extends Pick<
  Field,
  'label' | 'type' | 'inputMode' | 'endElement'
> {
  form: UseFormReturn<Values>;
  name: FieldPath<Values>;
  testID?: string;
  /** Shows a check mark while the field is valid. */
  showsCheckmark?: boolean;
  /** See `MaskedInput`. */
  mask?: string;
  /** An error from the back end. */
  serverError?: string | false;
  /** For forms that show their errors in another way. */
  hidesError?: boolean;
  /** The field that gets the focus when the customer submits this one from the keyboard. */
  next?: FieldPath<Values>;
  inputAttributes?: TextInputProps;
  /** Called whenever the customer changes the text. */
  onEdit?: () => void;
  /** Shown below the error. */
  children?: ReactNode;
}

/** A text field of a form. It shows an error once the customer has left the field or submitted the form. */
export function FormField<Values extends FieldValues>({
  form,
  name,
  testID = name,
  showsCheckmark = false,
  mask,
  serverError,
  hidesError = false,
  next,
  inputAttributes,
  onEdit,
  children,
  ...textFieldProps
}: FormFieldProps<Values>) {
  const { field, fieldState, formState } = useController({ control: form.control, name });
  const showsError = fieldState.isTouched || formState.isSubmitted;
  const message = (showsError && fieldState.error?.message) || serverError;

  return (
    <FormControl hasError={!!message}>
      {/* Without this view, the gap of the form would separate the message from its field. */}
      <View>
        <TextField
          endElement={showsCheckmark && getIcon(formState.errors, { [name]: field.value }, name)}
          {...textFieldProps}
          required
          value={field.value as string}
          onValueChange={(text) => {
            onEdit?.();
            field.onChange(text as PathValue<Values, typeof name>);
          }}
          ref={(input: TextInput | null) => field.ref(input)}
          renderTextInput={(props) => <MaskedInput {...props} mask={mask} />}
          attributes={{ testID }}
          inputAttributes={{
            testID: `${testID}-input`,
            returnKeyType: next ? 'next' : 'done',
            submitBehavior: next ? 'submit' : 'blurAndSubmit',
            onSubmitEditing: next && (() => form.setFocus(next)),
            onBlur: field.onBlur,
            ...inputAttributes,
          }}
        />
        {!hidesError && <FormControl.Error>{message}</FormControl.Error>}
        {children}
      </View>
    </FormControl>
  );
}
