import { FulfillmentState, type SkuFulfillmentOption } from './fulfillmentRecords';

type Options = readonly SkuFulfillmentOption[];

const findState = (options: Options, state: FulfillmentState) =>
  options.find(({ fulfillmentState }) => fulfillmentState === state);

/** Next day stands in for home delivery, as long as it has enough. */
export function isNextDayOffered(options: Options, quantity = 0): boolean {
  const nextDay = findState(options, FulfillmentState.NDD);
  if (!nextDay) return false;
  return !findState(options, FulfillmentState.SthInStock) || (nextDay.availableQty ?? 0) >= quantity;
}

/** The quickest home delivery that has enough, where some home delivery is chosen; else what is chosen. */
export function settleHomeDelivery(
  options: Options,
  chosen: SkuFulfillmentOption | undefined,
  quantity?: number,
): SkuFulfillmentOption | undefined {
  const { NDD, SthInStock } = FulfillmentState;
  const [wanted, other] = isNextDayOffered(options, quantity) ? [NDD, SthInStock] : [SthInStock, NDD];
  // Several may be of the wanted kind: then the customer's own choice stays.
  return (chosen?.fulfillmentState === other && findState(options, wanted)) || chosen;
}
