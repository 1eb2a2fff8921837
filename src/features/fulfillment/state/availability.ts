/*
 * Turns the list of fulfillment options of an item into flat summaries: stock and availability by
 * method, a record of stock by type id, and the strings for analytics. `mapAvailability` is the
 * base, and both the SKU lookup and the analytics data build on it. A missing list counts as
 * empty, which gives zeros and false, not an error.
 */
import { FulfillmentMethod, type SkuFulfillmentOption } from './fulfillmentRecords';

const { STOREORDER, ONLINEORDER, NEXTDAY, SAMEDAY, VDP, VDPDS } = FulfillmentMethod;

/** The delivery methods of an item, and the quantity in stock for each. */
export interface AvailabilitySummary {
  /**
   * Quantity and flag are copied independently, so a method can be available with a quantity of 0.
   */
  nddQuantity: number;
  nddAvailable: boolean;
  sddQuantity: number;
  sddAvailable: boolean;
  sthQuantity: number;
  sthAvailable: boolean;
  bopusQuantity: number;
  bopusAvailable: boolean;
  vdpQuantity: number;
  vdpAvailable: boolean;
  vdpDsQuantity: number;
  vdpDsAvailable: boolean;
}

type Options = readonly SkuFulfillmentOption[] | null;

export function mapAvailability(options?: Options): AvailabilitySummary {
  // If two options have the same type, the last one counts.
  const byType = new Map(options?.map((option) => [option.fulfillmentTypeId, option]));
  // A method that isn't in the list has quantity 0 and is not available.
  const quantity = (typeId: FulfillmentMethod) => byType.get(typeId)?.availableQty ?? 0;
  const isAvailable = (typeId: FulfillmentMethod) => !!byType.get(typeId)?.available;
  return {
    nddQuantity: quantity(NEXTDAY),
    nddAvailable: isAvailable(NEXTDAY),
    sddQuantity: quantity(SAMEDAY),
    sddAvailable: isAvailable(SAMEDAY),
    sthQuantity: quantity(ONLINEORDER),
    sthAvailable: isAvailable(ONLINEORDER),
    bopusQuantity: quantity(STOREORDER),
    bopusAvailable: isAvailable(STOREORDER),
    vdpQuantity: quantity(VDP),
    vdpAvailable: isAvailable(VDP),
    vdpDsQuantity: quantity(VDPDS),
    vdpDsAvailable: isAvailable(VDPDS),
  };
}

/** The quantity in stock by fulfillment type. */
export const mapAvailabilityToRecord = (options?: Options): Record<number, number> =>
  Object.fromEntries([
    ...Object.values(FulfillmentMethod).map((typeId) => [typeId, 0]),
    ...(options ?? []).map(({ fulfillmentTypeId, availableQty = 0 }) => [fulfillmentTypeId, availableQty]),
  ]);

interface SkuAvailability {
  availabilityInfoVO: { skuId: string };
  skuPricingAndAvailability: { skuAvailabilityInfo?: { fulfillmentOptions?: SkuFulfillmentOption[] } };
}

/**
 * Compares the ids as strings, so 4711 and "4711" match. For an unknown SKU, `foundSku` is
 * undefined, the options are an empty list, and the summary is still complete.
 */
export function findAndMapAvailability<Sku extends SkuAvailability>(skus: readonly Sku[], skuId: string) {
  const foundSku = skus.find((sku) => String(sku.availabilityInfoVO.skuId) === String(skuId));
  const fulfillmentOptions =
    foundSku?.skuPricingAndAvailability.skuAvailabilityInfo?.fulfillmentOptions ?? [];
  return { availability: mapAvailability(fulfillmentOptions), foundSku, fulfillmentOptions };
}

/**
 * For example, type 108 with true and type 101 with false give "108-true:101-false".
 */
const formatPairs = (pairs: readonly (readonly [FulfillmentMethod, boolean])[]) =>
  pairs.map(([typeId, isTrue]) => `${typeId}-${isTrue}`).join(':');

interface ReportedItem {
  fulfillmentOptions?: readonly SkuFulfillmentOption[];
  itemQuantity?: number;
}

/** The availability of an item, as analytics needs it. */
export function createFulfillmentOptionsAnalyticsData({ fulfillmentOptions, itemQuantity }: ReportedItem) {
  const summary = mapAvailability(fulfillmentOptions);
  // The order of these rows is the order of the pairs in both strings below.
  const common = [
    [STOREORDER, summary.bopusAvailable, summary.bopusQuantity],
    [ONLINEORDER, summary.sthAvailable, summary.sthQuantity],
    [NEXTDAY, summary.nddAvailable, summary.nddQuantity],
    [SAMEDAY, summary.sddAvailable, summary.sddQuantity],
  ] as const;

  // The string for the selected quantity is added only for a quantity other than 0 or undefined.
  // With 2 in stock and 3 wanted, an available method is true in `availabilityString` but false
  // there.
  return {
    bopusAvailability: summary.bopusAvailable,
    sthAvailability: summary.sthAvailable,
    nddAvailability: summary.nddAvailable,
    sddAvailability: summary.sddAvailable,
    vdpAvailability: summary.vdpAvailable,
    dsVdpAvailability: summary.vdpDsAvailable,
    // For the last two, the stock counts, not `available`.
    availabilityString: formatPairs([
      ...common.map(([typeId, isAvailable]) => [typeId, isAvailable] as const),
      [VDP, summary.vdpQuantity >= 1],
      [VDPDS, summary.vdpDsQuantity >= 1],
    ]),
    ...(itemQuantity && {
      availabilityAtSelectedQtyString: formatPairs(
        common.map(([typeId, isAvailable, quantity]) => [typeId, isAvailable && quantity >= itemQuantity]),
      ),
    }),
  };
}

export type FulfillmentOptionsAnalyticsData = ReturnType<typeof createFulfillmentOptionsAnalyticsData>;
