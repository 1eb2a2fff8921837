import { type ReactNode, useMemo } from 'react';
import { ErrorCaption, HelperCaption, SuccessCaption } from './captions';
import { FormControlContext, type FormControlFlags } from './useFormControl';

interface FormControlProps extends FormControlFlags {
  children?: ReactNode;
}

/** Tells the field and the captions inside how the field stands. */
export function FormControl({ children, disabled, hasError, hasSuccess }: FormControlProps) {
  const flags = useMemo(() => ({ disabled, hasError, hasSuccess }), [disabled, hasError, hasSuccess]);
  return <FormControlContext value={flags}>{children}</FormControlContext>;
}

FormControl.displayName = 'FormControl';
FormControl.Error = ErrorCaption;
FormControl.Helper = HelperCaption;
FormControl.Success = SuccessCaption;
