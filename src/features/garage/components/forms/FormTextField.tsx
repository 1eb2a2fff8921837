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
  /** Applied to the text at each change. */
  normalize?: (text: string) => string;
}

/** A text field of a form. Validates when the customer leaves it, and hides the error when they type again. */
export function FormTextField<Values extends FieldValues>({
  form,
  name,
  normalize = (text) => text.trimStart(),
  ...styleProps
}: FormTextFieldProps<Values>) {
  const { field, fieldState } = useController({ control: form.control, name });
  const input = useRef<TextInput>(null);
  const { ref } = field;
  // The form needs the input to focus the first invalid field.
  useEffect(() => ref(input.current), [ref]);

  return (
    <FloatingLabelTextField
      {...styleProps}
      // Typing replaces the old number: appended to it, 128950 miles became 128950129000.
      selectTextOnFocus={!!styleProps.keyboardType}
      textInputRef={input}
      value={field.value as string}
      errorMessage={fieldState.error?.message}
      onChangeText={(text) => {
        field.onChange(normalize(text) as PathValue<Values, typeof name>);
        form.clearErrors(name);
      }}
      onEndEditing={() => void form.trigger(name)}
    />
  );
}
