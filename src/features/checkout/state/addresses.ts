import { toPhoneDigits, toZip5 } from '@/core/formatters';
import type { AddressInfo, CustomerInfo } from '@/core/session/accountMappers';

/** `state` is a code, such as "NE". */
export const locationFields = ['address1', 'address2', 'city', 'state', 'postalCode'] as const;
/** `phoneNumber` has only digits. */
export const contactFields = ['firstName', 'lastName', 'phoneNumber', 'email'] as const;

/** Missing values are empty texts. */
export type CheckoutAddress = Record<(typeof locationFields | typeof contactFields)[number], string>;

/** Which address of the order is set. */
export type AddressActionType = 'shipping' | 'shippingBilling' | 'billing';

export interface SaveAddressResponse {
  isValid: boolean;
  /** An item in the cart can't be shipped to the address. */
  shippingRestriction: boolean;
  shippingRestrictionMessage: string;
  errorDetails?: string[];
}

export type SuggestedAddress = Pick<CheckoutAddress, (typeof locationFields)[number]>;

export interface AddressVerificationInfo {
  addressFound: boolean;
  suggestedShippingAddress?: SuggestedAddress | null;
  /** A warning for the customer, such as for a P.O. box. */
  error?: string;
  /** The check failed, so the address may still exist. */
  isUnanswered?: boolean;
}

/** The back end returns empty fields if no address was given yet. */
export const addressIsAvailable = (address?: Partial<CheckoutAddress> | null): boolean =>
  !!(address?.postalCode && address.state && address.city && address.address1);

/**
 * Compares location, name and email: the payer may be somebody else in the same house. A missing name or email matches
 * any.
 */
export const isSameAddress = (first: Partial<CheckoutAddress>, second: Partial<CheckoutAddress>): boolean =>
  locationFields.every((name) => (first[name] ?? '') === (second[name] ?? '')) &&
  (['firstName', 'lastName', 'email'] as const).every(
    (name) => !first[name] || !second[name] || first[name] === second[name],
  );

/** Converts typed or stored values to the format that the order requires. */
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

/** The name comes from the customer's data first, because the stored address may have an old one. */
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
 * Updates an order's address after the profile has changed from `before` to `now`. Values that were typed only for this
 * order stay.
 */
export function applyProfileChange(
  address: CheckoutAddress,
  before: CheckoutAddress,
  now: CheckoutAddress,
): CheckoutAddress {
  const isFromProfile = (name: keyof CheckoutAddress) => address[name] === before[name];
  const changedFields = [
    ...(locationFields.every(isFromProfile) ? locationFields : []),
    ...contactFields.filter(isFromProfile),
  ];
  return { ...address, ...Object.fromEntries(changedFields.map((name) => [name, now[name]])) };
}
