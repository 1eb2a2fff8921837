/*
 * Translates fulfillment options into values that reports can hold: a short code for a type id,
 * and flags plus compact strings for an item's availability. The options are first indexed by type
 * id, and the flags and strings are then read from that index, so a type that isn't offered counts
 * as unavailable.
 */
import {
  FulfillmentMethod,
  type SkuFulfillmentOption,
} from '@/features/fulfillment/state/fulfillmentRecords';

const { STOREORDER, ONLINEORDER, NEXTDAY, SAMEDAY, VDP, VDPDS } = FulfillmentMethod;

/**
 * `Partial` makes a lookup possibly undefined, so ids that aren't listed here need a fallback.
 */
const codes: Partial<Record<number, string>> = {
  [STOREORDER]: 'BOPUS',
  [ONLINEORDER]: 'STH',
  [NEXTDAY]: 'NDD',
  [SAMEDAY]: 'SDD',
  [VDP]: 'VDP',
  [VDPDS]: 'VDPDS',
};

/** The short code of a way to get an item, as reports name it. */
export const parseFulfillmentTypeIdToName = (typeId?: number): string =>
  codes[typeId ?? STOREORDER] ?? 'BOPUS';

interface FulfillmentOptions {
  fulfillmentOptions?: readonly SkuFulfillmentOption[];
  /**
   * Undefined or 0 leaves `availabilityAtSelectedQtyString` out of the result.
   */
  itemQuantity?: number;
}

/**
 * Keeps the given order: the pairs [101, true] and [107, false] become "101-true:107-false".
 */
const write = (pairs: readonly (readonly [FulfillmentMethod, boolean])[]) =>
  pairs.map(([typeId, holds]) => `${typeId}-${holds}`).join(':');

/** How an item can be had, as reports tell it. */
export function createFulfillmentOptionsAnalyticsData({
  fulfillmentOptions = [],
  itemQuantity,
}: FulfillmentOptions) {
  // If a type occurs twice, the later option wins.
  const options = new Map(fulfillmentOptions.map((option) => [option.fulfillmentTypeId, option]));
  const isAvailable = (typeId: FulfillmentMethod) => !!options.get(typeId)?.available;
  // A missing option or quantity counts as 0. With 2 in stock, a quantity of 2 holds and 3
  // doesn't.
  const has = (typeId: FulfillmentMethod, quantity: number) =>
    (options.get(typeId)?.availableQty ?? 0) >= quantity;
  // Sets the order of the pairs in both strings.
  const common = [STOREORDER, ONLINEORDER, NEXTDAY, SAMEDAY];

  return {
    bopusAvailability: isAvailable(STOREORDER),
    sthAvailability: isAvailable(ONLINEORDER),
    nddAvailability: isAvailable(NEXTDAY),
    sddAvailability: isAvailable(SAMEDAY),
    vdpAvailability: isAvailable(VDP),
    dsVdpAvailability: isAvailable(VDPDS),
    // Of the last two, the stock counts and not the mark.
    availabilityString: write([
      ...common.map((typeId) => [typeId, isAvailable(typeId)] as const),
      [VDP, has(VDP, 1)],
      [VDPDS, has(VDPDS, 1)],
    ]),
    ...(itemQuantity && {
      availabilityAtSelectedQtyString: write(
        common.map((typeId) => [typeId, isAvailable(typeId) && has(typeId, itemQuantity)]),
      ),
    }),
  };
}

export type FulfillmentOptionsAnalyticsData = ReturnType<typeof createFulfillmentOptionsAnalyticsData>;
