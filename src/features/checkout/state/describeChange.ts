import { formatPrice } from '@/core/formatters';
import { locationFields, type CheckoutAddress } from './addresses';
import type { CheckoutItem, CheckoutSummary, PickUpAddress, SthGroup } from './checkoutRecords';
import { getArrivalText } from './deliveryTexts';

const getLocation = (address?: PickUpAddress) => address && locationFields.map((name) => address[name]);

const getRecipient = (address?: Pick<CheckoutAddress, 'firstName' | 'lastName'>) =>
  address && [address.firstName, address.lastName];

/** The quantity of each part, however the parts are split into shipments. */
function getQuantities(groups: readonly { items: CheckoutItem[] }[] = []) {
  const counts = new Map<string, number>();
  for (const { skuNumber, quantity } of groups.flatMap(({ items }) => items))
    counts.set(skuNumber, (counts.get(skuNumber) ?? 0) + quantity);
  return [...counts].map(([skuNumber, count]) => `${skuNumber} ${count}`).sort();
}

/** Compares the dates as they are shown, because the time may differ with each reply. */
const getArrivals = (groups: readonly SthGroup[] = []) =>
  groups.map(({ shippingOptions }) => getArrivalText(shippingOptions)).sort();

/** Everything besides the total that the customer agrees to. */
const getContents = ({ bopus, sth }: CheckoutSummary) =>
  JSON.stringify([
    getLocation(bopus?.pickUpAddress),
    getQuantities(bopus?.groups),
    getLocation(sth?.shippingAddress),
    getRecipient(sth?.shippingAddress),
    getQuantities(sth?.groups),
    getArrivals(sth?.groups),
  ]);

const HAS_CHANGED = 'Your order has changed.';
const PLEASE_CHECK = 'Please check what it holds, where it goes and when it arrives.';
export const CHECK_ORDER = `${HAS_CHANGED} ${PLEASE_CHECK}`;

/**
 * Describes how the order differs from the one `shown` to the customer, who must not pay for anything else. Empty if
 * nothing has changed.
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
 * The same after a change by the customer, which may affect the total and the arrival dates. All other differences come
 * from another phone. With `isReaddressed`, the customer has also changed the shipping address.
 */
export function describeExternalChange(
  order: CheckoutSummary,
  shown: CheckoutSummary,
  isReaddressed = false,
): string {
  const getUnaffected = ({ bopus, sth }: CheckoutSummary) =>
    JSON.stringify([
      getLocation(bopus?.pickUpAddress),
      getQuantities([...(bopus?.groups ?? []), ...(sth?.groups ?? [])]),
      !isReaddressed && [getLocation(sth?.shippingAddress), getRecipient(sth?.shippingAddress)],
    ]);
  return getUnaffected(order) === getUnaffected(shown) ? '' : CHECK_ORDER;
}
