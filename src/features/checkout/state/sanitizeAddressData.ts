import { toPhoneDigits, toZip5 } from '@/core/formatters';
import type { CheckoutAddress } from './checkoutRecords';

/** An address as the order takes it, from whatever was typed or kept. */
export function sanitizeAddressData(address: Partial<Record<keyof CheckoutAddress, string | null>>) {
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
  } satisfies CheckoutAddress;
}

/** What the address form holds: texts for every field. */
export type AddressValues = ReturnType<typeof sanitizeAddressData>;
