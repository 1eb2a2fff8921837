import type { ComponentProps } from 'react';
import type { FieldPath, FieldValues } from 'react-hook-form';
import { PHONE_MASK } from '@/components/kv-mobile-components/text-field/applyMask';
import { FormField } from './FormField';

const kinds = {
  firstName: {
    label: 'First Name',
    testID: 'first-name-text-field',
    inputAttributes: { autoComplete: 'given-name' },
  },
  lastName: {
    label: 'Last Name',
    testID: 'last-name-text-field',
    inputAttributes: { autoComplete: 'family-name' },
  },
  zipCode: {
    label: 'ZIP Code',
    testID: 'zip-code-text-field',
    type: 'number',
    mask: '99999',
    inputAttributes: { autoComplete: 'postal-code' },
  },
  phoneNumber: {
    label: 'Phone Number',
    testID: 'phone-number-text-field',
    type: 'tel',
    mask: PHONE_MASK,
    inputAttributes: { autoComplete: 'tel' },
  },
} as const;

type PersonFieldProps<Values extends FieldValues> = Pick<
  ComponentProps<typeof FormField<Values>>,
  'form' | 'next' | 'showsCheckmark'
> & { name: FieldPath<Values> & keyof typeof kinds };

/** A field for a name, ZIP code or phone number, the same in every form. */
export const PersonField = <Values extends FieldValues>(field: PersonFieldProps<Values>) => (
  <FormField {...kinds[field.name]} {...field} />
);
