import { createContext, useContext } from 'react';

interface FieldError {
  id: string;
  /** Nothing while no error is shown, and "" when it holds more than text. */
  text?: string;
  tell: (text?: string) => void;
}

/** Between the error caption of a `FormControl` and its field. */
export const FieldErrorContext = createContext<FieldError | undefined>(undefined);

/** Tells screen readers that a field is wrong and why: a browser looks the caption up by its id, a phone gets the text. */
export function useSpokenError(hasError?: boolean) {
  const { id, text } = useContext(FieldErrorContext) ?? {};
  const isExplained = hasError && text !== undefined;
  return {
    'aria-invalid': hasError,
    'aria-describedby': isExplained ? id : undefined,
    accessibilityHint: (isExplained && text) || undefined,
  };
}
