import { type ComponentProps, useEffect, useRef } from 'react';
import {
  type FieldPath,
  type FieldValues,
  type PathValue,
  useController,
  type UseFormReturn,
} from 'react-hook-form';
import type { TextInput } from 'react-native';
import { FloatingLabelTextField } from '@/components/kv-mobile-components/text-field/FloatingLabelTextField';

interface FormTextFieldProps<Values extends FieldValues> extends Omit<
  ComponentProps<typeof FloatingLabelTextField>,
  'value' | 'onChangeText' | 'errorMessage'
> {
  form: UseFormReturn<Values>;
  name: FieldPath<Values>;
  /** What is kept of a text. */
  clean?: (text: string) => string;
}

/** A text of a form. It says what is wrong once the customer has left it, until they write on. */
export function FormTextField<Values extends FieldValues>({
  form,
  name,
  clean = (text) => text.trimStart(),
  ...look
}: FormTextFieldProps<Values>) {
  const { field, fieldState } = useController({ control: form.control, name });
  const input = useRef<TextInput>(null);
  const { ref } = field;
  // The form moves the focus to the first field that is wrong.
  useEffect(() => ref(input.current), [ref]);

  return (
    <FloatingLabelTextField
      {...look}
      // A number is written anew: written on, 128950 miles became 128950129000.
      selectTextOnFocus={!!look.keyboardType}
      textInputRef={input}
      value={field.value as string}
      errorMessage={fieldState.error?.message}
      onChangeText={(text) => {
        field.onChange(clean(text) as PathValue<Values, typeof name>);
        form.clearErrors(name);
      }}
      onEndEditing={() => void form.trigger(name)}
    />
  );
}
