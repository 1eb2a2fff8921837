import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { FormField } from '@/features/sign-in/components/FormField';
import { getIcon } from '../../components/getIcon';

type FlowFieldProps<Values extends FieldValues> = Omit<
  ComponentProps<typeof FormField<Values>>,
  'testID' | 'endElement'
> & {
  /** Whether a check mark says that the field is filled in well. */
  showsCheckmark?: boolean;
};

/** A field of the flow, with its message right below it. */
export function FlowField<Values extends Record<string, string>>({
  showsCheckmark = false,
  ...field
}: FlowFieldProps<Values>) {
  const { form, name } = field;
  return (
    <View>
      <FormField
        {...field}
        testID={name}
        endElement={showsCheckmark ? getIcon(form.formState.errors, form.getValues(), name) : undefined}
      />
    </View>
  );
}
