import { useState } from 'react';
import { type FormField, useFormFields } from '../hooks/useFormFields';
import type { FormGroupType } from './formFields';

/** What stands in the fields of a group, and what is wrong with it. Nothing is found fault with while it is typed. */
export function useFieldValues<Name extends string>(
  formGroup: FormGroupType,
  initialValues: Record<Name, string>,
) {
  const fields = useFormFields({ formGroup });
  const [values, setValues] = useState(initialValues);
  const [errors, setErrors] = useState<Partial<Record<string, string>>>({});

  const getError = (field: FormField) => {
    const check = field.validation?.(values[field.name as Name]);
    return check && !check.isValid ? check.message : '';
  };
  const showError = (name: string, message: string) =>
    setErrors((before) => ({ ...before, [name]: message }));

  return {
    fields,
    values,
    errors,
    isComplete: fields.flat().every((field) => !getError(field)),
    getError,
    showError,
    validateField: (field: FormField) => showError(field.name, getError(field)),
    change: (changed: Partial<Record<Name, string>>) => {
      setValues((before) => ({ ...before, ...changed }));
      const unmarked = Object.fromEntries(Object.keys(changed).map((name) => [name, '']));
      setErrors((before) => ({ ...before, ...unmarked }));
    },
    reset: (next: Record<Name, string>) => {
      setValues(next);
      setErrors({});
    },
    blurAllFields: () => {
      for (const { ref } of fields.flat()) ref.current?.blur();
    },
  };
}
