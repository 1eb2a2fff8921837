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

/** All that reach the customer's door in their own time. The app shows each of them as home delivery. */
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

/** Home delivery in the order in which it is offered: the quickest first. */
export const homeDelivery: readonly number[] = [NEXTDAY, ...shipToHome];

export const isNewSTHFulfillments = ({ fulfillmentType }: { fulfillmentType?: number | null }): boolean =>
  shipToHome.includes(fulfillmentType ?? 0);

/** The type under which the shown options carry it: every kind of home delivery stands there as one. */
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

/** The short code of a way to get an item, as reports name it. */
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

/** What a card says of a way to get an item. */
export function getFulFillmentTextByID(typeId?: number): string | undefined {
  if (typeId === STOREORDER) return 'In-Store Pickup';
  if (typeId === SAMEDAY) return 'Same Day Delivery Eligible';
  return homeDelivery.includes(typeId ?? 0) ? 'Home Delivery' : undefined;
}

/** The same for a sentence: there next day has a name of its own. */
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

/** For `sort`. The four kinds at the end of `FulfillmentMethod` have no place: the shown options never carry them. */
export const sortByFulfillmentOptionOrder = (
  one: Pick<SkuFulfillmentOption, 'fulfillmentTypeId'>,
  other: Pick<SkuFulfillmentOption, 'fulfillmentTypeId'>,
): number => displayOrder.indexOf(one.fulfillmentTypeId) - displayOrder.indexOf(other.fulfillmentTypeId);
