import { type RefObject, useEffect, useRef } from 'react';

interface FormResetOptions<Values> {
  initialValues: Values;
  /** The form object, such as the one from `useForm`. */
  formikRef: RefObject<{ reset: (values: Values) => void } | null>;
  triggerReset: boolean;
}

/** Resets the form each time the trigger becomes true, such as when the sheet around it has closed. */
export function useFormReset<Values>({ initialValues, formikRef, triggerReset }: FormResetOptions<Values>) {
  const reset = () => formikRef.current?.reset(initialValues);
  // Not `useEffectEvent`: in React 19.2 it keeps an old function in memoized components.
  const latestReset = useRef(reset);
  useEffect(() => {
    latestReset.current = reset;
  });
  useEffect(() => {
    if (triggerReset) latestReset.current();
  }, [triggerReset]);
}
