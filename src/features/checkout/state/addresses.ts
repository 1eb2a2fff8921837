import { toPhoneDigits, toZip5 } from '@/core/formatters';
import type { AddressInfo, CustomerInfo } from '@/core/session/accountMappers';

/** The fields that say where an address is. The state is a code. */
export const locationFields = ['address1', 'address2', 'city', 'state', 'postalCode'] as const;
/** The fields that say who is there. The phone number has digits alone. */
export const contactFields = ['firstName', 'lastName', 'phoneNumber', 'email'] as const;

/** An address as the order takes it: a text for each field. */
export type CheckoutAddress = Record<(typeof locationFields | typeof contactFields)[number], string>;

/** What an address is for: the parcel, the bill or both. */
export type AddressActionType = 'shipping' | 'shippingBilling' | 'billing';

export interface SaveAddressResponse {
  isValid: boolean;
  /** Something in the cart can't be sent there. */
  shippingRestriction: boolean;
  shippingRestrictionMessage: string;
  errorDetails?: string[];
}

export type SuggestedAddress = Pick<CheckoutAddress, (typeof locationFields)[number]>;

export interface AddressVerificationInfo {
  addressFound: boolean;
  suggestedShippingAddress?: SuggestedAddress | null;
  /** What the customer should know about the address. */
  error?: string;
  /** The question failed: nobody has said that there is no such address. */
  isUnanswered?: boolean;
}

/** Whether there is an address: one that nobody has given yet comes with empty fields. */
export const addressIsAvailable = (address?: Partial<CheckoutAddress> | null): boolean =>
  !!(address?.postalCode && address.state && address.city && address.address1);

/** Whether both are for the same person at the same place. A bill often goes to somebody else in the house. */
export const isSameAddress = (one: Partial<CheckoutAddress>, other: Partial<CheckoutAddress>): boolean =>
  locationFields.every((name) => (one[name] ?? '') === (other[name] ?? '')) &&
  (['firstName', 'lastName', 'email'] as const).every(
    (name) => !one[name] || !other[name] || one[name] === other[name],
  );

/** An address as the order takes it, from whatever was typed or kept. */
export function sanitizeAddressData(
  address: Partial<Record<keyof CheckoutAddress, string | null>>,
): CheckoutAddress {
  const trim = (name: keyof CheckoutAddress) => (address[name] ?? '').trim();
  return {
    firstName: trim('firstName'),
    lastName: trim('lastName'),
    phoneNumber: toPhoneDigits(address.phoneNumber),
    email: trim('email'),
    address1: trim('address1'),
    address2: trim('address2'),
    city: trim('city'),
    state: trim('state'),
    postalCode: toZip5(address.postalCode),
  };
}

/** The customer's own address. Who has changed their name may have an address that still knows the former one. */
export const toOwnAddress = (
  home: AddressInfo,
  { firstName, lastName, phoneNumber, email }: CustomerInfo,
): CheckoutAddress =>
  sanitizeAddressData({
    ...home,
    firstName: firstName || home.firstName,
    lastName: lastName || home.lastName,
    phoneNumber: phoneNumber || home.phoneNumber,
    email,
  });

/**
 * An order's address after its customer has changed their profile from `before` to `now`. What was typed for this order
 * alone stays.
 */
export function applyProfileChange(
  address: CheckoutAddress,
  before: CheckoutAddress,
  now: CheckoutAddress,
): CheckoutAddress {
  const isTheirs = (name: keyof CheckoutAddress) => address[name] === before[name];
  const theirs = [
    ...(locationFields.every(isTheirs) ? locationFields : []),
    ...contactFields.filter(isTheirs),
  ];
  return { ...address, ...Object.fromEntries(theirs.map((name) => [name, now[name]])) };
}
