import {
  addToCartFulfillment,
  FulfillmentGroup,
  FulfillmentMethod,
  FulfillmentState,
  ONLINE_ORDER,
  OrderCategory,
  SAME_DAY_ORDER,
  type SkuFulfillmentOption,
  STORE_ORDER,
} from './fulfillmentRecords';

const { ONLINEORDER, VDP, VDPDS, FREIGHT, CUSTOMIZEDSKU, SAMEDAY, NEXTDAY, STOREORDER } = FulfillmentMethod;
const { EXPRESS_6998, GROUND_6998, EXPRESS_VDP, GROUND_VDP } = FulfillmentMethod;

/** All types that the app shows as "Home Delivery". */
const shipToHome: readonly number[] = [
  ONLINEORDER,
  VDP,
  VDPDS,
  FREIGHT,
  EXPRESS_6998,
  GROUND_6998,
  EXPRESS_VDP,
  GROUND_VDP,
];

/** Next day and all types of home delivery, the quickest first. */
export const homeDelivery: readonly number[] = [NEXTDAY, ...shipToHome];

export const isNewSTHFulfillments = ({ fulfillmentType }: { fulfillmentType?: number | null }): boolean =>
  shipToHome.includes(fulfillmentType ?? 0);

/** Maps all types of home delivery to one, as the shown options do. */
export const normalizeType = (fulfillmentType?: number | null): number | undefined =>
  isNewSTHFulfillments({ fulfillmentType }) ? ONLINEORDER : fulfillmentType || undefined;

const codes: Partial<Record<number, string>> = {
  [STOREORDER]: addToCartFulfillment.buyOnlinePickUpStore,
  [ONLINEORDER]: addToCartFulfillment.shipToHome,
  [NEXTDAY]: addToCartFulfillment.nextDayDelivery,
  [SAMEDAY]: addToCartFulfillment.sameDayDelivery,
  [VDP]: addToCartFulfillment.vdp,
  [VDPDS]: addToCartFulfillment.vdpds,
};

/** The short code of a delivery method in analytics. */
export const parseFulfillmentTypeIdToName = (typeId?: number): string =>
  codes[typeId ?? STOREORDER] ?? addToCartFulfillment.buyOnlinePickUpStore;

export function parseGroupTypeIdToString(groupTypeId?: number): string | undefined {
  if (groupTypeId === FulfillmentGroup.STOREORDER) return STORE_ORDER;
  if (groupTypeId === FulfillmentGroup.ONLINEORDER) return ONLINE_ORDER;
  return undefined;
}

export function parseToOrderType(orderType?: string): OrderCategory {
  switch (orderType) {
    case STORE_ORDER:
      return OrderCategory.BUY_ONLINE_PICK_UP_IN_STORE;
    case SAME_DAY_ORDER:
    case ONLINE_ORDER:
      return OrderCategory.SHIP_TO_HOME;
    case 'InStore':
    case 'inStore':
      return OrderCategory.IN_STORE_PURCHASE;
    default:
      return OrderCategory.UNKNOWN;
  }
}

/** The name of a delivery method on a card. */
export function getFulFillmentTextByID(typeId?: number): string | undefined {
  if (typeId === STOREORDER) return 'In-Store Pickup';
  if (typeId === SAMEDAY) return 'Same Day Delivery Eligible';
  return homeDelivery.includes(typeId ?? 0) ? 'Home Delivery' : undefined;
}

/** The name of a delivery method in a sentence, where next day has a name of its own. */
export function getDeliveryLabel(typeId?: number): string | undefined {
  if (typeId === NEXTDAY) return 'Next Day Delivery';
  return typeId === SAMEDAY ? 'Same Day Delivery' : getFulFillmentTextByID(typeId);
}

const unavailable: readonly (FulfillmentState | undefined)[] = [
  FulfillmentState.BopusNotAvailable,
  FulfillmentState.SthNotAvailable,
  FulfillmentState.SDDNotAvailable,
];

export const isFulfillmentOptionAvailable = (state?: FulfillmentState): boolean =>
  !unavailable.includes(state);

const displayOrder: readonly number[] = [
  STOREORDER,
  SAMEDAY,
  NEXTDAY,
  ONLINEORDER,
  CUSTOMIZEDSKU,
  FREIGHT,
  VDP,
  VDPDS,
];

/**
 * For `sort`. The last four types of `FulfillmentMethod` are missing in the order, because shown options never have
 * them.
 */
export const sortByFulfillmentOptionOrder = (
  one: Pick<SkuFulfillmentOption, 'fulfillmentTypeId'>,
  other: Pick<SkuFulfillmentOption, 'fulfillmentTypeId'>,
): number => displayOrder.indexOf(one.fulfillmentTypeId) - displayOrder.indexOf(other.fulfillmentTypeId);
