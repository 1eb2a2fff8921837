/*
 * Compares two addresses field by field, with exact spelling, and treats a missing field as empty.
 */
import type { CheckoutAddress } from './checkoutRecords';

const place = ['address1', 'address2', 'city', 'state', 'postalCode'] as const;
type Place = Partial<Pick<CheckoutAddress, (typeof place)[number]>>;

export const isSamePlace = (one: Place, other: Place): boolean =>
  place.every((name) => (one[name] ?? '') === (other[name] ?? ''));
