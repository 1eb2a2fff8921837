import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import { postAddress } from '../../api/addressApi';
import type { AddressActionType, CheckoutAddress, SaveAddressResponse } from '../../state/addresses';

export interface AddressPostOptions {
  isBilling: boolean;
  /** Whether the billing address changes together with the shipping address. */
  updateBillingWithShipping: boolean;
}

/** Sends an address to the order. If it is rejected, the customer sees the reason. */
export function useAddressPost({ isBilling, updateBillingWithShipping }: AddressPostOptions) {
  const shippingAction = updateBillingWithShipping ? 'shippingBilling' : 'shipping';
  const actionType: AddressActionType = isBilling ? 'billing' : shippingAction;
  /** Why the order can't be shipped to the address. */
  const [restriction, setRestriction] = useState('');

  function handleAddressErrorResponse(failure: SaveAddressResponse): void {
    const { shippingRestriction, shippingRestrictionMessage, errorDetails } = failure;
    if (!isBilling && shippingRestriction && shippingRestrictionMessage)
      return setRestriction(shippingRestrictionMessage);
    const issues =
      errorDetails?.length && `We found following issues with form: \n ${errorDetails.join('\n')}`;
    showAlert('Kestrova', issues || 'Something went wrong, please try again later');
  }

  /** Resolves to whether the address was saved. */
  async function post(address: CheckoutAddress): Promise<boolean> {
    setRestriction('');
    const answer = await postAddress(address, actionType);
    if (!answer.isValid) handleAddressErrorResponse(answer);
    return answer.isValid;
  }

  return { actionType, restriction, post, handleAddressErrorResponse };
}
