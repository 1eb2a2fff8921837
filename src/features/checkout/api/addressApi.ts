import { notifyAboutFailure } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { retryOnce } from '@/core/http/retryOnce';
import { getRequest, patchRequest } from '@/core/http/requests';
import { handleServiceError } from '@/core/http/serviceErrors';
import { changeCart } from '@/features/cart/api/cartRequests';
import type {
  AddressActionType,
  AddressVerificationInfo,
  CheckoutAddress,
  SaveAddressResponse,
  SuggestedAddress,
} from '../state/addresses';
import { addBillingEmail } from '../state/pendingOrder';

/** Sets the order's shipping address, its billing address or both. Never rejects. */
export async function postAddress(
  address: CheckoutAddress,
  actionType: AddressActionType,
): Promise<SaveAddressResponse> {
  if (actionType !== 'shipping') await addBillingEmail(address.email);
  try {
    const url = URLBuilderNew.orderAddressUrl();
    // Setting an address twice does no harm, so a lost answer is retried.
    await retryOnce(() => changeCart(() => patchRequest(url, { ...address, actionType })));
    return { isValid: true, shippingRestriction: false, shippingRestrictionMessage: '' };
  } catch (error) {
    notifyAboutFailure('postAddress', error);
    const { errorMessageKey, errorMessage, errorDetails } = handleServiceError(error);
    return {
      isValid: false,
      shippingRestriction: errorMessageKey.includes('restriction'),
      shippingRestrictionMessage: errorMessage,
      errorDetails: errorDetails?.map(({ errorMessageDefault }) => errorMessageDefault ?? ''),
    };
  }
}

interface VerificationReply {
  addressNotFound?: boolean;
  suggestedAddress?: SuggestedAddress | null;
  shippingAddressWarningMsg?: string | null;
}

/**
 * Checks whether the address exists. Never rejects: if the check fails, the customer is asked to confirm the address.
 */
export async function verifyOrderAddress(address: CheckoutAddress): Promise<AddressVerificationInfo> {
  const { address1, address2, city, state, postalCode: zip } = address;
  try {
    const url = URLBuilderNew.verifyOrderAddressUrl({ address1, address2, city, state, zip });
    // A single network error must not make the customer doubt a correct address.
    const reply = await retryOnce(() => getRequest<VerificationReply>(url));
    return {
      addressFound: !reply.addressNotFound,
      suggestedShippingAddress: reply.suggestedAddress,
      error: reply.shippingAddressWarningMsg ?? '',
    };
  } catch (error) {
    notifyAboutFailure('verifyOrderAddress', error);
    return { addressFound: false, isUnanswered: true };
  }
}
