/*
 * Adds analytics to the field state of a form, so that the editors report errors and the first
 * change in the same way. Callers get all that `useFieldValues` returns, but with `showError` and
 * `change` replaced by versions that call the original first and then report.
 */
import { useRef } from 'react';
import { trackEvent } from '@/analytics';
import type { FormGroupType } from '@/components/kv-mobile-components/form-fields/formFields';
import { useFieldValues } from '@/components/kv-mobile-components/form-fields/useFieldValues';
import type { FormField } from '@/components/kv-mobile-components/hooks/useFormFields';
import type { ProfileChange } from '@/core/session/accountThunks';
import { getFormName, type Mode } from '../../state/modes';

/** The editors read the current values from the store. */
export interface EditorProps {
  onSavedButtonClick: (change: ProfileChange) => void;
}

interface ProfileFormOptions<Values> {
  mode: Mode;
  formGroup: FormGroupType;
  /** The current values in the store. */
  initialValues: Values;
}

/** The form logic that all profile editors share. */
export function useProfileForm<Name extends string>({
  mode,
  formGroup,
  initialValues,
}: ProfileFormOptions<Record<Name, string>>) {
  const form = useFieldValues(formGroup, initialValues);
  // A ref, so that setting it doesn't render the form again. It is never reset, so the start of a
  // form is reported once per mount.
  const isStarted = useRef(false);

  const showError = (name: string, errorMsg: string) => {
    form.showError(name, errorMsg);
    // An empty text is no error. The form still gets it, but analytics doesn't.
    if (!errorMsg) return;
    const errorType = `${mode} Failure – My Profile`;
    trackEvent('Form_Error', { form_Name: getFormName(mode), errorMsg, errorType });
  };

  return {
    ...form,
    showError,
    validateField: (field: FormField) => showError(field.name, form.getError(field)),
    change: (changedValues: Partial<Record<Name, string>>) => {
      form.change(changedValues);
      if (isStarted.current) return;
      isStarted.current = true;
      trackEvent('Form_Initiation_Clicks', { form_Name: getFormName(mode) });
    },
  };
}
