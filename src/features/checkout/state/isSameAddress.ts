import type { CheckoutAddress } from './checkoutRecords';

const place = ['address1', 'address2', 'city', 'state', 'postalCode'] as const;
const person = ['firstName', 'lastName', 'email'] as const;
type Address = Partial<Pick<CheckoutAddress, (typeof place | typeof person)[number]>>;

/** Whether both are for the same person at the same place. A bill often goes to somebody else in the house. */
export const isSameAddress = (one: Address, other: Address): boolean =>
  place.every((name) => (one[name] ?? '') === (other[name] ?? '')) &&
  person.every((name) => !one[name] || !other[name] || one[name] === other[name]);
