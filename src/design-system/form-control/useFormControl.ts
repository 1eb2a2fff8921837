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
