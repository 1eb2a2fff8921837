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

/** Stands at the end of a field that is filled in well. */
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
  /** Whether a check mark says that the field is filled in well. */
  showsCheckmark?: boolean;
  /** See `MaskedInput`. */
  mask?: string;
  /** What the back end has against the text. */
  refusal?: string | false;
  /** The form says in another way what is wrong. */
  hidesMessage?: boolean;
  /** The keyboard's button then goes on to this field. */
  next?: FieldPath<Values>;
  inputAttributes?: TextInputProps;
  /** Called with each change by the customer. */
  onEdit?: () => void;
  /** More captions. */
  children?: ReactNode;
}

/** A text field of a form. It says what is wrong once the customer has left it, or has sent the form. */
export function FormField<Values extends FieldValues>({
  form,
  name,
  testID = name,
  showsCheckmark = false,
  mask,
  refusal,
  hidesMessage = false,
  next,
  inputAttributes,
  onEdit,
  children,
  ...look
}: FormFieldProps<Values>) {
  const { field, fieldState, formState } = useController({ control: form.control, name });
  const isAsked = fieldState.isTouched || formState.isSubmitted;
  const message = (isAsked && fieldState.error?.message) || refusal;

  return (
    <FormControl hasError={!!message}>
      {/* Keeps the message beside its field, however far apart the form's fields are. */}
      <View>
        <TextField
          endElement={showsCheckmark && getIcon(formState.errors, { [name]: field.value }, name)}
          {...look}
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
        {!hidesMessage && <FormControl.Error>{message}</FormControl.Error>}
        {children}
      </View>
    </FormControl>
  );
}
