import { createContext, useContext } from 'react';

export interface FormControlFlags {
  disabled?: boolean;
  hasError?: boolean;
  hasSuccess?: boolean;
}

export const FormControlContext = createContext<FormControlFlags>({
  disabled: false,
  hasError: false,
  hasSuccess: false,
});

/** The flags of the nearest `FormControl`; what it was not given stays absent. */
export const useFormControl = () => useContext(FormControlContext);

interface FieldError {
  id: string;
  /** Nothing while no error is shown, and "" when it holds more than text. */
  text?: string;
  tell: (text?: string) => void;
}

/** Between the error caption of a `FormControl` and its field. */
export const FieldErrorContext = createContext<FieldError | undefined>(undefined);

/** Tells screen readers that a field is wrong and why: a browser looks the caption up by its id, a phone gets the text. */
export function useErrorAttributes(hasError?: boolean) {
  const { id, text } = useContext(FieldErrorContext) ?? {};
  const isExplained = hasError && text !== undefined;
  return {
    'aria-invalid': hasError,
    'aria-describedby': isExplained ? id : undefined,
    accessibilityHint: (isExplained && text) || undefined,
  };
}

interface FieldFlags {
  disabled?: boolean;
  hasError?: boolean;
}

/** A field follows the form control around it, unless it is told itself. */
export function useFieldFlags(own: FieldFlags) {
  const control = useFormControl();
  const disabled = own.disabled ?? control.disabled;
  const hasError = own.hasError ?? control.hasError;
  return { disabled, hasError, errorAttributes: useErrorAttributes(hasError) };
}
