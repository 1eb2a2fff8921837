import { useRef, useState } from 'react';
import { trackEvent } from '@/analytics';
import { useDynamicHeightBottomSheet } from '@/components/kv-mobile-components/bottom-sheet/BottomSheetContext';
import type { FormGroupType } from '@/components/kv-mobile-components/form-fields/formFields';
import { type FormField, useFormFields } from '@/components/kv-mobile-components/hooks/useFormFields';
import { getFormName, type Mode } from '../../state/modes';

interface ProfileFormOptions<Values> {
  mode: Mode;
  formGroup: FormGroupType;
  /** What is stored. The form begins with it at each opening of its sheet. */
  initialValues: Values;
}

/** The rules that all editors of the profile share: nothing is found fault with while it is typed. */
export function useProfileForm<Name extends string>({
  mode,
  formGroup,
  initialValues,
}: ProfileFormOptions<Record<Name, string>>) {
  const fields = useFormFields({ formGroup });
  const [values, setValues] = useState(initialValues);
  const [errors, setErrors] = useState<Partial<Record<string, string>>>({});
  const isStarted = useRef(false);

  const { isOpen } = useDynamicHeightBottomSheet();
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    setValues(initialValues);
    setErrors({});
  }

  const getError = (field: FormField) => {
    const check = field.validation?.(values[field.name as Name]);
    return check && !check.isValid ? check.message : '';
  };
  const showError = (name: string, errorMsg: string) => {
    setErrors((before) => ({ ...before, [name]: errorMsg }));
    if (!errorMsg) return;
    const errorType = `${mode} Failure – My Profile`;
    trackEvent('Form_Error', { form_Name: getFormName(mode), errorMsg, errorType });
  };

  return {
    fields,
    values,
    errors,
    isOpen,
    isComplete: fields.flat().every((field) => !getError(field)),
    showError,
    validateField: (field: FormField) => showError(field.name, getError(field)),
    change: (changed: Partial<Record<Name, string>>) => {
      setValues((before) => ({ ...before, ...changed }));
      const unmarked = Object.fromEntries(Object.keys(changed).map((name) => [name, '']));
      setErrors((before) => ({ ...before, ...unmarked }));
      if (isStarted.current) return;
      isStarted.current = true;
      trackEvent('Form_Initiation_Clicks', { form_Name: getFormName(mode) });
    },
    blurAllFields: () => {
      for (const { ref } of fields.flat()) ref.current?.blur();
    },
  };
}
