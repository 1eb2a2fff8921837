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

/** The flags of the nearest `FormControl`. Those that it doesn't set are undefined. */
export const useFormControl = () => useContext(FormControlContext);

interface FieldError {
  id: string;
  /** Undefined while no error is shown. Empty if the error isn't plain text. */
  text?: string;
  setText: (text?: string) => void;
}

/** Connects the error caption of a `FormControl` with its field. */
export const FieldErrorContext = createContext<FieldError | undefined>(undefined);

/**
 * The attributes by which screen readers read a field's error. A browser finds the caption by its id; a phone gets the
 * text.
 */
export function useErrorAttributes(hasError?: boolean) {
  const { id, text } = useContext(FieldErrorContext) ?? {};
  const isErrorShown = hasError && text !== undefined;
  return {
    'aria-invalid': hasError,
    'aria-describedby': isErrorShown ? id : undefined,
    accessibilityHint: (isErrorShown && text) || undefined,
  };
}

interface FieldFlags {
  disabled?: boolean;
  hasError?: boolean;
}

/** The field's own flags, else those of the form control around it. */
export function useFieldFlags(ownFlags: FieldFlags) {
  const control = useFormControl();
  const disabled = ownFlags.disabled ?? control.disabled;
  const hasError = ownFlags.hasError ?? control.hasError;
  return { disabled, hasError, errorAttributes: useErrorAttributes(hasError) };
}
