import { formatPrice } from '@/core/formatters';
import { locationFields, type CheckoutAddress } from './addresses';
import type { CheckoutItem, CheckoutSummary, PickUpAddress, SthGroup } from './checkoutRecords';
import { getArrivalText } from './deliveryTexts';

const getPlace = (address?: PickUpAddress) => address && locationFields.map((name) => address[name]);

const getRecipient = (address?: Pick<CheckoutAddress, 'firstName' | 'lastName'>) =>
  address && [address.firstName, address.lastName];

/** How many of each part. The same ones may go in one parcel or in several. */
function getParts(groups: readonly { items: CheckoutItem[] }[] = []) {
  const counts = new Map<string, number>();
  for (const { skuNumber, quantity } of groups.flatMap(({ items }) => items))
    counts.set(skuNumber, (counts.get(skuNumber) ?? 0) + quantity);
  return [...counts].map(([skuNumber, count]) => `${skuNumber} ${count}`).sort();
}

/** As it is shown: the hour may differ with each answer. */
const getArrivals = (groups: readonly SthGroup[] = []) =>
  groups.map(({ shippingOptions }) => getArrivalText(shippingOptions)).sort();

/** What a customer agrees to besides the sum: which parts, where they are picked up or to whom they are sent, and when they arrive. */
const getContents = ({ bopus, sth }: CheckoutSummary) =>
  JSON.stringify([
    getPlace(bopus?.pickUpAddress),
    getParts(bopus?.groups),
    getPlace(sth?.shippingAddress),
    getRecipient(sth?.shippingAddress),
    getParts(sth?.groups),
    getArrivals(sth?.groups),
  ]);

const HAS_CHANGED = 'Your order has changed.';
const PLEASE_CHECK = 'Please check what it holds, where it goes and when it arrives.';
export const CHECK_ORDER = `${HAS_CHANGED} ${PLEASE_CHECK}`;

/**
 * What to tell whoever has seen an order as it was `shown`, or nothing while they still agree to it. Nobody pays another
 * amount than they have seen, nor for what goes to another place or comes later.
 */
export function describeChange(order: CheckoutSummary, shown: CheckoutSummary): string {
  const { total } = order.summary;
  const changes = [
    total !== shown.summary.total && `The total is now ${formatPrice(total)}.`,
    getContents(order) !== getContents(shown) && PLEASE_CHECK,
  ].filter(Boolean);
  return changes.length > 0 ? [HAS_CHANGED, ...changes].join(' ') : '';
}

/**
 * The same after a change of the customer's own. It may change the sum and the arrival, but never which parts are bought,
 * where they are picked up or, unless the order `isReaddressed`, to whom they are sent: that was another phone.
 */
export function describeExternalChange(
  order: CheckoutSummary,
  shown: CheckoutSummary,
  isReaddressed = false,
): string {
  const getKept = ({ bopus, sth }: CheckoutSummary) =>
    JSON.stringify([
      getPlace(bopus?.pickUpAddress),
      getParts([...(bopus?.groups ?? []), ...(sth?.groups ?? [])]),
      !isReaddressed && [getPlace(sth?.shippingAddress), getRecipient(sth?.shippingAddress)],
    ]);
  return getKept(order) === getKept(shown) ? '' : CHECK_ORDER;
}
