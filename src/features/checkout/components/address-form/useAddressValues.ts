import { useRef, useState } from 'react';
import { type FormField, useFormFields } from '@/components/kv-mobile-components/hooks/useFormFields';
import { useFormReset } from '@/components/kv-mobile-components/hooks/useFormReset';
import { useDynamicHeightBottomSheet } from '@/components/kv-mobile-components/bottom-sheet/BottomSheetContext';
import { FORMGROUPTYPES } from '@/components/kv-mobile-components/form-fields/formFields';
import { customerAddressInfo, customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import type { CheckoutAddress } from '@/features/checkout/state/checkoutRecords';
import { type AddressValues, sanitizeAddressData } from '@/features/checkout/state/sanitizeAddressData';

type Errors = Partial<AddressValues>;

const getError = (field: FormField, values: AddressValues) => {
  const check = field.validation?.(values[field.name as keyof AddressValues]);
  return check && !check.isValid ? check.message : '';
};

/** The address as it stands in the form, beginning with the one given or the customer's own. */
export function useAddressValues(initialAddress?: CheckoutAddress) {
  const home = useAppSelector(customerAddressInfo);
  const { firstName, lastName, phoneNumber, email } = useAppSelector(customerInfoSelector);
  const initialValues = sanitizeAddressData(
    initialAddress ?? {
      ...home,
      firstName: firstName || home.firstName,
      lastName: lastName || home.lastName,
      phoneNumber: phoneNumber || home.phoneNumber,
      email,
    },
  );

  const fields = useFormFields({ formGroup: FORMGROUPTYPES.CARTBASICFIELDS });
  const [values, setValues] = useState(initialValues);
  const [errors, setErrors] = useState<Errors>({});
  const reset = (next: AddressValues) => {
    setValues(next);
    setErrors({});
  };

  // The account may be read only after the form has opened.
  const content = JSON.stringify(initialValues);
  const [lastContent, setLastContent] = useState(content);
  if (content !== lastContent) {
    setLastContent(content);
    reset(initialValues);
  }
  const { bottomSheetDidClose } = useDynamicHeightBottomSheet();
  const form = useRef({ reset });
  useFormReset({ initialValues, formikRef: form, triggerReset: bottomSheetDidClose });

  return {
    fields,
    values,
    errors,
    isComplete: fields.flat().every((field) => !getError(field, values)),
    reset,
    change: (changed: Partial<AddressValues>) => {
      setValues((before) => ({ ...before, ...changed }));
      setErrors((before) => ({
        ...before,
        ...Object.fromEntries(Object.keys(changed).map((name) => [name, ''])),
      }));
    },
    validateField: (field: FormField) =>
      setErrors((before) => ({ ...before, [field.name]: getError(field, values) })),
    /** A row's chooser keeps the focus: it has no keyboard. */
    blurAllFields: () => {
      for (const { name, ref } of fields.flat()) if (name !== 'state') ref.current?.blur();
    },
  };
}
