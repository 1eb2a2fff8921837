/*
 * Turns the raw options of an item into the list that the screens show. Each option is first
 * copied together with a state derived from its group, type, availability and stock; then the list
 * is reduced to the shown types and filled up with placeholders. This order matters: the second
 * step rewrites home delivery types to 101, and a state derived afterwards would miss types 102
 * and 103. Neither step changes the options passed in.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import {
  FulfillmentGroup,
  FulfillmentMethod,
  FulfillmentState,
  type SkuFulfillmentOption,
} from './fulfillmentRecords';
import { homeDelivery, sortByFulfillmentOptionOrder } from './fulfillmentTypes';

const { STOREORDER, SAMEDAY, NEXTDAY, ONLINEORDER, VDP, VDPDS } = FulfillmentMethod;

const nothingAvailable = {
  available: false,
  availableQty: -1,
  dealsAvailableQty: 0,
  selected: false,
  sisterStoreAvailable: false,
  numberOfSisterStoreAvailable: 0,
  alternateOptionsLabel: '',
  estimatedDeliveryDate: '',
  fulfillmentCutOffTimeMessage: '',
  fullfillmentCutOffDate: '',
};

/**
 * Lists contain this very object, not a copy, as with the other two placeholders, so changing it
 * in one list would change it in all.
 */
export const BOPUS_NOT_AVAILABLE_FULFILLMENT_OPTION: SkuFulfillmentOption = {
  ...nothingAvailable,
  fulfillmentTypeId: STOREORDER,
  groupTypeId: FulfillmentGroup.STOREORDER,
  fulfillmentState: FulfillmentState.BopusNotAvailable,
  displayLabel: 'Free In-Store or Curbside Pick Up',
  fulfillmentTypeLabel: 'Free In-Store or Curbside Pick Up',
  availableLabel: 'Not available at',
};

export const SDD_NOT_AVAILABLE_FULFILLMENT_OPTION: SkuFulfillmentOption = {
  ...nothingAvailable,
  fulfillmentTypeId: SAMEDAY,
  groupTypeId: FulfillmentGroup.ONLINEORDER,
  fulfillmentState: FulfillmentState.SDDNotAvailable,
  displayLabel: 'Same Day Delivery',
  fulfillmentTypeLabel: 'Standard Delivery',
  availableLabel: 'Not available',
};

export const STH_NOT_AVAILABLE_FULFILLMENT_OPTION: SkuFulfillmentOption = {
  ...nothingAvailable,
  fulfillmentTypeId: ONLINEORDER,
  groupTypeId: FulfillmentGroup.ONLINEORDER,
  fulfillmentState: FulfillmentState.SthNotAvailable,
  displayLabel: 'Home Delivery',
  fulfillmentTypeLabel: 'Standard Delivery',
  availableLabel: 'Not available at',
};

type Option = Pick<SkuFulfillmentOption, 'fulfillmentTypeId' | 'groupTypeId' | 'available'> &
  Partial<SkuFulfillmentOption>;

function getPickupState({ available, availableQty = 0, fulfillmentTypeId, sisterStoreAvailable }: Option) {
  // Tested before the quantity, because these types need no stock: type 103 with 0 pieces would
  // otherwise end as BopusNotAvailable.
  if (available && (fulfillmentTypeId === VDP || fulfillmentTypeId === VDPDS))
    return FulfillmentState.BopusCallToOrder;
  if (available && availableQty > 0) return FulfillmentState.BopusInStock;
  return sisterStoreAvailable ? FulfillmentState.BopusNearbyStores : FulfillmentState.BopusNotAvailable;
}

function getDeliveryState({ available, availableQty = 0, fulfillmentTypeId }: Option) {
  if (fulfillmentTypeId === SAMEDAY)
    return available ? FulfillmentState.SDD : FulfillmentState.SDDNotAvailable;
  // Next day needs no stock either. When unavailable, it falls through to SthNotAvailable, having
  // no such state of its own.
  if (available && fulfillmentTypeId === NEXTDAY) return FulfillmentState.NDD;
  return available && availableQty > 0 ? FulfillmentState.SthInStock : FulfillmentState.SthNotAvailable;
}

export function getFulfillmentState(option?: Option | null): FulfillmentState | undefined {
  if (!option) return undefined;
  if (option.groupTypeId === FulfillmentGroup.STOREORDER) return getPickupState(option);
  if (option.groupTypeId === FulfillmentGroup.ONLINEORDER) return getDeliveryState(option);
  // An unknown group is reported, and its option goes on without a state.
  notifyAboutError(`getFulfillmentState does not exist for ${String(option.groupTypeId)}`);
  return undefined;
}

/**
 * The options as all screens show them: pickup, same day and each available home delivery, with placeholders for what
 * is unavailable. They must have their `fulfillmentState` already. Views render this list as it is.
 */
export function sortAndFilterFulfillmentOptions(
  options: readonly SkuFulfillmentOption[],
): SkuFulfillmentOption[] {
  // Of two records with the same type, the later one wins. Types that aren't looked up below, such
  // as 105, are dropped.
  const byType = new Map<number, SkuFulfillmentOption>(
    options.map((option) => [option.fulfillmentTypeId, option]),
  );
  const sameDay = byType.get(SAMEDAY);
  const deliveries = homeDelivery.flatMap((typeId) => {
    const option = byType.get(typeId);
    if (!option?.available) return [];
    // Several results may now share type 101, so the type no longer identifies an option. State,
    // group and labels stay those of the original.
    return typeId === NEXTDAY ? option : { ...option, fulfillmentTypeId: ONLINEORDER };
  });
  // Unavailable pickup stays, since its state may point to nearby stores, whereas unavailable same
  // day gives way to its placeholder. Entries of type 101 compare as equal, and the stable sort
  // leaves them in the order of homeDelivery.
  return [
    byType.get(STOREORDER) ?? BOPUS_NOT_AVAILABLE_FULFILLMENT_OPTION,
    sameDay?.available ? sameDay : SDD_NOT_AVAILABLE_FULFILLMENT_OPTION,
    ...(deliveries.length > 0 ? deliveries : [STH_NOT_AVAILABLE_FULFILLMENT_OPTION]),
  ].sort(sortByFulfillmentOptionOrder);
}

/** Mappers call this once for the options of a reply. */
export const prepareFulfillmentOptions = (
  options?: readonly SkuFulfillmentOption[] | null,
): SkuFulfillmentOption[] =>
  sortAndFilterFulfillmentOptions(
    (options ?? []).map((option) => ({ ...option, fulfillmentState: getFulfillmentState(option) })),
  );
