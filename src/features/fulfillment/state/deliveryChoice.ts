/**
 * How the delivery method of a part is chosen. Pickup is one of the methods.
 *
 * 1. The customer's own choice holds while it is available, until another method is preferred (`useFulfillmentOption`).
 * 2. Before that, a part in the cart keeps its method there. A new part, or one whose method is no longer available, gets
 *    the configured method. If only the other method has enough stock, it gets that one (`getPreferredOption`).
 * 3. Next day and home delivery are shown as one choice: next day while it has enough stock for the quantity, else home
 *    delivery (`resolveHomeDelivery`). Only the checkout offers both, because one is cheaper. The cart keeps that choice
 *    (`cart/state/lineQuantity.ts`).
 *
 * If a line needs more than its method has in stock, the cart shows the next slower method (`cart/api/lineDelivery.ts`).
 *
 * Parts that are added without a choice have rules of their own: add-ons (`cart/state/addOnDelivery.ts`), saved parts
 * (`cart/state/moveItemToCart.ts`), jobs (`product-details/state/addJobToCart.ts`) and deals
 * (`deals/api/getDealsFulfillmentId.ts`).
 */
import { FulfillmentMethod, FulfillmentState, type SkuFulfillmentOption } from './fulfillmentRecords';
import { homeDelivery, isFulfillmentOptionAvailable, normalizeType } from './fulfillmentTypes';

type Option = SkuFulfillmentOption | undefined;
type Options = readonly SkuFulfillmentOption[];

const { STOREORDER, NEXTDAY, ONLINEORDER } = FulfillmentMethod;
const { BopusInStock, NDD, SthInStock, SthNotAvailable } = FulfillmentState;

/** Options that come directly from the back end have no state. */
const isInStock = ({ fulfillmentState, availableQty = 0 }: SkuFulfillmentOption) =>
  fulfillmentState === undefined ? availableQty > 0 : fulfillmentState === BopusInStock;

/** The back end may mark an option as available that has no stock. */
const isAvailable = (option: Option) =>
  !!option?.available && isFulfillmentOptionAvailable(option.fulfillmentState);

/** Pickup if it is configured and in stock. If not, delivery, or pickup when nothing can be delivered. */
export function getDefaultFulfillmentOption(
  configuredType: number = STOREORDER,
  options: Options = [],
): Option {
  const pickup = options.find(({ fulfillmentTypeId }) => fulfillmentTypeId === STOREORDER);
  if (pickup && configuredType === STOREORDER && isInStock(pickup)) return pickup;
  const delivery = options.find(({ fulfillmentTypeId }) => homeDelivery.includes(fulfillmentTypeId));
  return [delivery, pickup].find(isAvailable);
}

/** The delivery method before the customer has chosen one. */
export function getPreferredOption(
  options: Options,
  inCart: { count: number; fulfillmentTypeId?: number },
  configuredType?: number,
): Option {
  const typeInCart = normalizeType(inCart.fulfillmentTypeId);
  const asInCart = options.find(({ fulfillmentTypeId }) => fulfillmentTypeId === typeInCart);
  if (asInCart?.available) return asInCart;
  const withEnoughStock = options.filter(({ availableQty = 0 }) => availableQty >= inCart.count);
  return (
    getDefaultFulfillmentOption(configuredType, withEnoughStock) ??
    getDefaultFulfillmentOption(configuredType, options) ??
    asInCart
  );
}

const findByState = (options: Options, state: FulfillmentState) =>
  options.find(({ fulfillmentState }) => fulfillmentState === state);

function isNextDayOffered(options: Options, quantity = 0): boolean {
  const nextDay = findByState(options, NDD);
  if (!nextDay) return false;
  return !findByState(options, SthInStock) || (nextDay.availableQty ?? 0) >= quantity;
}

/** The options to show. Next day and home delivery are never shown together: the quantity decides. */
export function getShownOptions(options: Options, quantity?: number): Options {
  const hidden = isNextDayOffered(options, quantity) ? ONLINEORDER : NEXTDAY;
  return options.filter(({ fulfillmentTypeId }) => fulfillmentTypeId !== hidden);
}

const homeDeliveryStates: readonly (FulfillmentState | undefined)[] = [NDD, SthInStock, SthNotAvailable];

/**
 * The option for a quantity and the chosen method. Next day and home delivery replace each other, all other methods
 * stay.
 */
export function resolveHomeDelivery(options: Options, chosen: Option, quantity?: number): Option {
  const state = chosen?.fulfillmentState;
  const wantedState = isNextDayOffered(options, quantity) ? NDD : SthInStock;
  // Several options may have the wanted state. Then the customer's choice stays.
  if (state === wantedState || !homeDeliveryStates.includes(state)) return chosen;
  return findByState(options, wantedState) ?? chosen;
}

/** The chosen method in options that were read again, if it is still available. */
export function findChosenAgain(options: Options = [], chosen: Option): Option {
  const wanted = resolveHomeDelivery(options, chosen)?.fulfillmentTypeId;
  return options.find((option) => option.fulfillmentTypeId === wanted && isAvailable(option));
}

/** The stock for the chosen method. Next day and home delivery are one choice, so the larger stock counts. */
export function getAvailableQuantity(options: Options, chosen: Option): number | undefined {
  const quickest = resolveHomeDelivery(options, chosen);
  const slowest = resolveHomeDelivery(options, chosen, Number.POSITIVE_INFINITY);
  return quickest && slowest && Math.max(quickest.availableQty ?? 0, slowest.availableQty ?? 0);
}
