/**
 * How a part comes to the customer, picked up or sent:
 *
 * 1. As the customer chooses, until stock, store or cart change (`useFulfillmentOption`).
 * 2. Before that, as those in the cart do. Where they can't come so any more, and where there are none, it is picked up or
 *    sent as the configuration says, or in the other way if only that has enough (`getPreferredOption`).
 * 3. Next day and home delivery are one way to the customer: so many come on the next day if there are enough for that, else
 *    in their own time (`resolveHomeDelivery`). Only checkout lets them choose, as one is cheaper: the cart keeps that
 *    (`cart/state/lineQuantity.ts`).
 *
 * The cart shows a line that has grown past its delivery in the next slower one (`cart/api/lineDelivery.ts`).
 *
 * What goes into the cart without a choice has rules of its own: small things (`cart/state/addOnDelivery.ts`), saved parts
 * (`cart/state/moveItemToCart.ts`), jobs (`product-details/state/addJobToCart.ts`) and deals
 * (`deals/api/getDealsFulfillmentId.ts`).
 */
import { FulfillmentMethod, FulfillmentState, type SkuFulfillmentOption } from './fulfillmentRecords';
import { homeDelivery, isFulfillmentOptionAvailable, normalizeType } from './fulfillmentTypes';

type Option = SkuFulfillmentOption | undefined;
type Options = readonly SkuFulfillmentOption[];

const { STOREORDER, NEXTDAY, ONLINEORDER } = FulfillmentMethod;
const { BopusInStock, NDD, SthInStock, SthNotAvailable } = FulfillmentState;

/** Lists that come straight from the back end have no states. */
const isInStock = ({ fulfillmentState, availableQty = 0 }: SkuFulfillmentOption) =>
  fulfillmentState === undefined ? availableQty > 0 : fulfillmentState === BopusInStock;

/** The back end may call an option available of which nothing is left. */
const isAvailable = (option: Option) =>
  !!option?.available && isFulfillmentOptionAvailable(option.fulfillmentState);

/** Picked up where that is configured and the store has it, else sent. */
export function getDefaultFulfillmentOption(
  configuredType: number = STOREORDER,
  options: Options = [],
): Option {
  const pickup = options.find(({ fulfillmentTypeId }) => fulfillmentTypeId === STOREORDER);
  if (pickup && configuredType === STOREORDER && isInStock(pickup)) return pickup;
  const delivery = options.find(({ fulfillmentTypeId }) => homeDelivery.includes(fulfillmentTypeId));
  return [delivery, pickup].find(isAvailable);
}

/** How the part is to come before the customer says otherwise. */
export function getPreferredOption(
  options: Options,
  inCart: { count: number; fulfillmentTypeId?: number },
  configuredType?: number,
): Option {
  const typeInCart = normalizeType(inCart.fulfillmentTypeId);
  const asInCart = options.find(({ fulfillmentTypeId }) => fulfillmentTypeId === typeInCart);
  if (asInCart?.available) return asInCart;
  const enough = options.filter(({ availableQty = 0 }) => availableQty >= inCart.count);
  return (
    getDefaultFulfillmentOption(configuredType, enough) ??
    getDefaultFulfillmentOption(configuredType, options) ??
    asInCart
  );
}

const findState = (options: Options, state: FulfillmentState) =>
  options.find(({ fulfillmentState }) => fulfillmentState === state);

function isNextDayOffered(options: Options, quantity = 0): boolean {
  const nextDay = findState(options, NDD);
  if (!nextDay) return false;
  return !findState(options, SthInStock) || (nextDay.availableQty ?? 0) >= quantity;
}

/** The options that the customer is shown: of the two home deliveries, the one in which so many come. */
export function getShownOptions(options: Options, quantity?: number): Options {
  const hidden = isNextDayOffered(options, quantity) ? ONLINEORDER : NEXTDAY;
  return options.filter(({ fulfillmentTypeId }) => fulfillmentTypeId !== hidden);
}

const homeStates: readonly (FulfillmentState | undefined)[] = [NDD, SthInStock, SthNotAvailable];

/** How so many come in the chosen way. Only for what is sent home can that be another option. */
export function resolveHomeDelivery(options: Options, chosen: Option, quantity?: number): Option {
  const state = chosen?.fulfillmentState;
  const wanted = isNextDayOffered(options, quantity) ? NDD : SthInStock;
  // Several may be of the wanted kind: then the customer's own choice stays.
  if (state === wanted || !homeStates.includes(state)) return chosen;
  return findState(options, wanted) ?? chosen;
}

/** How many can be had in the chosen way: of what is sent home, as many as come on the next day or in their own time. */
export function getAvailableQuantity(options: Options, chosen: Option): number | undefined {
  const quickest = resolveHomeDelivery(options, chosen);
  const slowest = resolveHomeDelivery(options, chosen, Number.POSITIVE_INFINITY);
  return quickest && slowest && Math.max(quickest.availableQty ?? 0, slowest.availableQty ?? 0);
}
