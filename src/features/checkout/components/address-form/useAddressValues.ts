import { useRef, useState } from 'react';
import { useDynamicHeightBottomSheet } from '@/components/kv-mobile-components/bottom-sheet/BottomSheetContext';
import { FORMGROUPTYPES } from '@/components/kv-mobile-components/form-fields/formFields';
import { useFieldValues } from '@/components/kv-mobile-components/form-fields/useFieldValues';
import { useFormReset } from '@/components/kv-mobile-components/hooks/useFormReset';
import { customerAddressInfo, customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import type { CheckoutAddress } from '../../state/checkoutRecords';
import { sanitizeAddressData, toOwnAddress } from '../../state/sanitizeAddressData';

/** The address as it stands in the form, beginning with the one given or the customer's own. */
export function useAddressValues(initialAddress?: CheckoutAddress) {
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
  const { bottomSheetDidClose } = useDynamicHeightBottomSheet();
  const { reset } = form;
  const formikRef = useRef({ reset });
  useFormReset({ initialValues, formikRef, triggerReset: bottomSheetDidClose });
  return form;
}
