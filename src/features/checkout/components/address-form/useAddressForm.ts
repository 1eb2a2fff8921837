import { useState } from 'react';
import { FORMGROUPTYPES } from '@/components/kv-mobile-components/form-fields/formFields';
import { useFieldValues } from '@/components/kv-mobile-components/form-fields/useFieldValues';
import { customerAddressInfo, customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { type CheckoutAddress, sanitizeAddressData, toOwnAddress } from '../../state/addresses';

/** The address form, filled with `initialAddress` or the address in the profile. */
export function useAddressForm(initialAddress?: CheckoutAddress) {
  const home = useAppSelector(customerAddressInfo);
  const customer = useAppSelector(customerInfoSelector);
  const initialValues = initialAddress ? sanitizeAddressData(initialAddress) : toOwnAddress(home, customer);
  const form = useFieldValues(FORMGROUPTYPES.CARTBASICFIELDS, initialValues);

  // The profile may load after the form has opened. It must not overwrite what the customer has typed.
  const content = JSON.stringify(initialValues);
  const [lastContent, setLastContent] = useState(content);
  if (content !== lastContent) {
    setLastContent(content);
    if (JSON.stringify(form.values) === lastContent) form.reset(initialValues);
  }
  return form;
}
