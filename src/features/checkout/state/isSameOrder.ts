import type { CheckoutItem, CheckoutSummary, PickUpAddress } from './checkoutRecords';

const getPlace = (address?: PickUpAddress) =>
  address && [address.address1, address.address2, address.city, address.postalCode];

const getParts = (groups: readonly { items: CheckoutItem[] }[] = []) =>
  groups
    .flatMap(({ items }) => items)
    .map(({ skuNumber, quantity }) => `${skuNumber} ${quantity}`)
    .sort();

/** What a customer agrees to besides the sum: which parts, and where they are picked up or sent. */
const getContents = ({ bopus, sth }: CheckoutSummary) =>
  JSON.stringify([
    getPlace(bopus?.pickUpAddress),
    getParts(bopus?.groups),
    getPlace(sth?.shippingAddress),
    getParts(sth?.groups),
  ]);

export const isSameOrder = (one: CheckoutSummary, other: CheckoutSummary): boolean =>
  getContents(one) === getContents(other);
