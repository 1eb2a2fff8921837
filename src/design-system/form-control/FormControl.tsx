/*
 * Gives its children two contexts: the flags of the field, and the link between the field and its
 * error. The error caption stores its text here through `setText`, which renders the provider
 * again, and the field then reads the text and the `id`.
 */
import { type ReactNode, useId, useMemo, useState } from 'react';
import { useValueAfterPress } from '@/platform/press';
import { ErrorCaption, HelperCaption, SuccessCaption } from './captions';
import { FieldErrorContext, FormControlContext, type FormControlFlags } from './useFormControl';

interface FormControlProps extends FormControlFlags {
  children?: ReactNode;
}

/** Shares the state of a field with the field and its captions. */
export function FormControl({ children, disabled, ...latest }: FormControlProps) {
  const hasError = useValueAfterPress(latest.hasError);
  const hasSuccess = useValueAfterPress(latest.hasSuccess);
  // Memoized, so that a render with unchanged flags doesn't make every reader of the context
  // render again.
  const flags = useMemo(() => ({ disabled, hasError, hasSuccess }), [disabled, hasError, hasSuccess]);
  const id = useId();
  const [text, setText] = useState<string>();
  // `setText` keeps its identity between renders, so it needn't be a dependency.
  const error = useMemo(() => ({ id, text, setText }), [id, text]);
  return (
    <FormControlContext value={flags}>
      <FieldErrorContext value={error}>{children}</FieldErrorContext>
    </FormControlContext>
  );
}

FormControl.displayName = 'FormControl';
FormControl.Error = ErrorCaption;
FormControl.Helper = HelperCaption;
FormControl.Success = SuccessCaption;
