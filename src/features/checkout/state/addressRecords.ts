import type { addressPlace, CheckoutAddress } from './checkoutRecords';

/** What an address is for: the parcel, the bill or both. */
export type AddressActionType = 'shipping' | 'shippingBilling' | 'billing';

export interface SaveAddressResponse {
  isValid: boolean;
  /** Something in the cart can't be sent there. */
  shippingRestriction: boolean;
  shippingRestrictionMessage: string;
  errorDetails?: string[];
}

export type SuggestedAddress = Pick<CheckoutAddress, (typeof addressPlace)[number]>;

export interface AddressVerificationInfo {
  addressFound: boolean;
  suggestedShippingAddress?: SuggestedAddress | null;
  /** What the customer should know about the address. */
  error?: string;
  /** The question failed: nobody has said that there is no such address. */
  isUnanswered?: boolean;
}
