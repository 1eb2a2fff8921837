import { type ReactNode, useId, useMemo, useState } from 'react';
import { useValueAfterPress } from '@/platform/press';
import { ErrorCaption, HelperCaption, SuccessCaption } from './captions';
import { FieldErrorContext, FormControlContext, type FormControlFlags } from './useFormControl';

interface FormControlProps extends FormControlFlags {
  children?: ReactNode;
}

/** Tells the field and the captions inside how the field stands. */
export function FormControl({ children, disabled, ...newest }: FormControlProps) {
  const hasError = useValueAfterPress(newest.hasError);
  const hasSuccess = useValueAfterPress(newest.hasSuccess);
  const flags = useMemo(() => ({ disabled, hasError, hasSuccess }), [disabled, hasError, hasSuccess]);
  const id = useId();
  const [text, tell] = useState<string>();
  const error = useMemo(() => ({ id, text, tell }), [id, text]);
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
