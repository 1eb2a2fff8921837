import { addressPlace, type CheckoutAddress } from './checkoutRecords';

const person = ['firstName', 'lastName', 'email'] as const;
type Address = Partial<Omit<CheckoutAddress, 'phoneNumber'>>;

/** Whether both are for the same person at the same place. A bill often goes to somebody else in the house. */
export const isSameAddress = (one: Address, other: Address): boolean =>
  addressPlace.every((name) => (one[name] ?? '') === (other[name] ?? '')) &&
  person.every((name) => !one[name] || !other[name] || one[name] === other[name]);
