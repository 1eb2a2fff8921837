import { toPhoneDigits, toZip5 } from '@/core/formatters';
import type { AddressInfo, CustomerInfo } from '@/core/session/accountMappers';
import type { CheckoutAddress } from './checkoutRecords';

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
