import type { ComponentProps } from 'react';
import { type Control, type FieldPathByValue, type FieldValues, useController } from 'react-hook-form';
import { MaskedInput } from '@/components/kv-mobile-components/text-field/MaskedInput';
import { FormControl, TextField, View } from '@/design-system';
import { getIcon } from '../../components/getIcon';

interface FormTextFieldProps<Values extends FieldValues> extends Pick<
  ComponentProps<typeof TextField>,
  'label' | 'type' | 'inputMode' | 'inputAttributes'
> {
  control: Control<Values>;
  name: FieldPathByValue<Values, string>;
  /** A pattern in which each 9 takes one digit. */
  mask?: string;
  /** Whether a check mark says that the field is filled in well. */
  showsCheckmark?: boolean;
  onEdit?: () => void;
}

/** A required field of a form. What is wrong with it is said once the customer has left it. */
export function FormTextField<Values extends FieldValues>({
  control,
  name,
  mask,
  showsCheckmark = false,
  onEdit,
  inputAttributes,
  ...others
}: FormTextFieldProps<Values>) {
  const { field, fieldState, formState } = useController({ control, name });
  const hasError = fieldState.invalid && (fieldState.isTouched || formState.isSubmitted);
  const value: string = field.value;
  return (
    <View>
      <FormControl hasError={hasError}>
        <TextField
          {...others}
          required
          ref={field.ref}
          value={value}
          onValueChange={(text) => {
            onEdit?.();
            field.onChange(text);
          }}
          endElement={showsCheckmark ? getIcon(formState.errors, { [name]: value }, name) : undefined}
          inputAttributes={{ ...inputAttributes, onBlur: field.onBlur }}
          renderTextInput={(props) => <MaskedInput {...props} mask={mask} />}
        />
        <FormControl.Error helperPosition="left">{fieldState.error?.message}</FormControl.Error>
      </FormControl>
    </View>
  );
}
