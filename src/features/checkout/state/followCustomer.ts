import { addressPerson, addressPlace, type CheckoutAddress } from './checkoutRecords';

/**
 * An order's address after its customer has changed their profile from `before` to `now`. What was typed for this order
 * alone stays.
 */
export function followCustomer(
  address: CheckoutAddress,
  before: CheckoutAddress,
  now: CheckoutAddress,
): CheckoutAddress {
  const isTheirs = (name: keyof CheckoutAddress) => address[name] === before[name];
  const theirs = [...(addressPlace.every(isTheirs) ? addressPlace : []), ...addressPerson.filter(isTheirs)];
  return { ...address, ...Object.fromEntries(theirs.map((name) => [name, now[name]])) };
}
