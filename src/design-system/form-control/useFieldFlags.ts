import { useFormControl } from './useFormControl';

interface FieldFlags {
  disabled?: boolean;
  hasError?: boolean;
}

/** A field follows the form control around it, unless it is told itself. */
export function useFieldFlags({ disabled, hasError }: FieldFlags): FieldFlags {
  const control = useFormControl();
  return { disabled: disabled ?? control.disabled, hasError: hasError ?? control.hasError };
}
