import { FulfillmentMethod, FulfillmentState, type SkuFulfillmentOption } from './fulfillmentRecords';

type Options = readonly SkuFulfillmentOption[];

const findState = (options: Options, state: FulfillmentState) =>
  options.find(({ fulfillmentState }) => fulfillmentState === state);

/** Next day stands in for home delivery, as long as it has enough. */
function isNextDayOffered(options: Options, quantity = 0): boolean {
  const nextDay = findState(options, FulfillmentState.NDD);
  if (!nextDay) return false;
  return !findState(options, FulfillmentState.SthInStock) || (nextDay.availableQty ?? 0) >= quantity;
}

/** The options that the customer is shown: of next day and home delivery only one. */
export function getShownOptions(options: Options, quantity?: number): Options {
  const { NEXTDAY, ONLINEORDER } = FulfillmentMethod;
  const hidden = isNextDayOffered(options, quantity) ? ONLINEORDER : NEXTDAY;
  return options.filter(({ fulfillmentTypeId }) => fulfillmentTypeId !== hidden);
}

/** The quickest home delivery that has enough, where some home delivery is chosen; else what is chosen. */
export function settleHomeDelivery(
  options: Options,
  chosen: SkuFulfillmentOption | undefined,
  quantity?: number,
): SkuFulfillmentOption | undefined {
  const { NDD, SthInStock, SthNotAvailable } = FulfillmentState;
  const [wanted, other] = isNextDayOffered(options, quantity) ? [NDD, SthInStock] : [SthInStock, NDD];
  // Several may be of the wanted kind: then the customer's own choice stays.
  const state = chosen?.fulfillmentState;
  return ((state === other || state === SthNotAvailable) && findState(options, wanted)) || chosen;
}

const isNextDay = (option?: SkuFulfillmentOption) => option?.fulfillmentState === FulfillmentState.NDD;

/** What is sent for next day may also come in the usual way, which has more. */
export function getMaxQuantity(
  options: Options = [],
  chosen: SkuFulfillmentOption | undefined,
): number | undefined {
  const usual = isNextDay(chosen) ? findState(options, FulfillmentState.SthInStock) : undefined;
  return usual?.available ? usual.availableQty : chosen?.availableQty;
}

/** The type under which so many are ordered, which may be more than can come on the next day. */
export const getTypeFor = (
  quantity: number,
  options: Options = [],
  chosen: SkuFulfillmentOption | undefined,
): number | undefined =>
  (isNextDay(chosen) ? settleHomeDelivery(options, chosen, quantity) : chosen)?.fulfillmentTypeId;
