import { useState } from 'react';
import { FORMGROUPTYPES } from '@/components/kv-mobile-components/form-fields/formFields';
import { useFieldValues } from '@/components/kv-mobile-components/form-fields/useFieldValues';
import { customerAddressInfo, customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { type CheckoutAddress, sanitizeAddressData, toOwnAddress } from '../../state/addresses';

/** The address as it stands in the form, beginning with the one given or the customer's own. */
export function useAddressForm(initialAddress?: CheckoutAddress) {
  const home = useAppSelector(customerAddressInfo);
  const customer = useAppSelector(customerInfoSelector);
  const initialValues = initialAddress ? sanitizeAddressData(initialAddress) : toOwnAddress(home, customer);
  const form = useFieldValues(FORMGROUPTYPES.CARTBASICFIELDS, initialValues);

  // The account may be read only after the form has opened. What the customer has typed by then stays.
  const content = JSON.stringify(initialValues);
  const [lastContent, setLastContent] = useState(content);
  if (content !== lastContent) {
    setLastContent(content);
    if (JSON.stringify(form.values) === lastContent) form.reset(initialValues);
  }
  return form;
}
