import type { AddressValues } from './sanitizeAddressData';

const place = ['address1', 'address2', 'city', 'state', 'postalCode'] as const;
const person = ['firstName', 'lastName', 'phoneNumber', 'email'] as const;

/**
 * An order's address after its customer has changed their profile from `before` to `now`. What was typed for this order
 * alone stays.
 */
export function followCustomer(
  address: AddressValues,
  before: AddressValues,
  now: AddressValues,
): AddressValues {
  const isTheirs = (name: keyof AddressValues) => address[name] === before[name];
  const theirs = [...(place.every(isTheirs) ? place : []), ...person.filter(isTheirs)];
  return { ...address, ...Object.fromEntries(theirs.map((name) => [name, now[name]])) };
}
