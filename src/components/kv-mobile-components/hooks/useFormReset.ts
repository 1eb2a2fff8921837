import { type RefObject, useEffect, useEffectEvent } from 'react';

interface FormResetOptions<Values> {
  initialValues: Values;
  /** The form's handle, such as `useForm` gives. */
  formikRef: RefObject<{ reset: (values: Values) => void } | null>;
  triggerReset: boolean;
}

/** Puts the initial values back each time the trigger turns true, as when the sheet around the form has closed. */
export function useFormReset<Values>({ initialValues, formikRef, triggerReset }: FormResetOptions<Values>) {
  const reset = useEffectEvent(() => formikRef.current?.reset(initialValues));
  useEffect(() => {
    if (triggerReset) reset();
  }, [triggerReset]);
}
