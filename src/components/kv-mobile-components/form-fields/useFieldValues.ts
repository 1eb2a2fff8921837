import { useState } from 'react';
import { useDynamicHeightBottomSheet } from '../bottom-sheet/BottomSheetContext';
import { type FormField, useFormFields } from '../hooks/useFormFields';
import type { FormGroupType } from './formFields';

const getErrorOf = ({ validation }: FormField, value: string) => {
  const check = validation?.(value);
  return check && !check.isValid ? check.message : '';
};

/**
 * The values and errors of a group of fields. A field is validated when it loses the focus. In a sheet, both are
 * reset at each opening.
 */
export function useFieldValues<Name extends string>(
  formGroup: FormGroupType,
  initialValues: Record<Name, string>,
) {
  const fields = useFormFields({ formGroup });
  const [values, setValues] = useState(initialValues);
  /**
   * Prefilled fields are validated at once: they may never lose the focus, and the form's button would stay disabled
   * without a reason.
   */
  const findErrors = (newValues: Record<Name, string>): Partial<Record<string, string>> =>
    Object.fromEntries(
      fields.flat().flatMap((field) => {
        const value = newValues[field.name as Name];
        return value ? [[field.name, getErrorOf(field, value)]] : [];
      }),
    );
  const [errors, setErrors] = useState(() => findErrors(initialValues));

  const reset = (next: Record<Name, string>) => {
    setValues(next);
    setErrors(findErrors(next));
  };
  const { isOpen } = useDynamicHeightBottomSheet();
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    reset(initialValues);
  }

  const getError = (field: FormField) => getErrorOf(field, values[field.name as Name]);
  const showError = (name: string, message: string) =>
    setErrors((before) => ({ ...before, [name]: message }));

  return {
    isOpen,
    fields,
    values,
    errors,
    isComplete: fields.flat().every((field) => !getError(field)),
    getError,
    showError,
    validateField: (field: FormField) => showError(field.name, getError(field)),
    change: (changed: Partial<Record<Name, string>>) => {
      setValues((before) => ({ ...before, ...changed }));
      const clearedErrors = Object.fromEntries(Object.keys(changed).map((name) => [name, '']));
      setErrors((before) => ({ ...before, ...clearedErrors }));
    },
    reset,
    blurAllFields: () => {
      for (const { ref } of fields.flat()) ref.current?.blur();
    },
  };
}
