import { type RefObject, useEffect, useRef } from 'react';

interface FormResetOptions<Values> {
  initialValues: Values;
  /** The form's handle, such as `useForm` gives. */
  formikRef: RefObject<{ reset: (values: Values) => void } | null>;
  triggerReset: boolean;
}

/** Puts the initial values back each time the trigger turns true, as when the sheet around the form has closed. */
export function useFormReset<Values>({ initialValues, formikRef, triggerReset }: FormResetOptions<Values>) {
  const reset = () => formikRef.current?.reset(initialValues);
  // Not an effect event: React 19.2 doesn't renew those of memoised forms.
  const newest = useRef(reset);
  useEffect(() => {
    newest.current = reset;
  });
  useEffect(() => {
    if (triggerReset) newest.current();
  }, [triggerReset]);
}
