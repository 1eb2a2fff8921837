import { useSpokenError } from './fieldError';
import { useFormControl } from './useFormControl';

interface FieldFlags {
  disabled?: boolean;
  hasError?: boolean;
}

/** A field follows the form control around it, unless it is told itself. */
export function useFieldFlags(own: FieldFlags) {
  const control = useFormControl();
  const disabled = own.disabled ?? control.disabled;
  const hasError = own.hasError ?? control.hasError;
  return { disabled, hasError, spokenError: useSpokenError(hasError) };
}
