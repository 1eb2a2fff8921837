/*
 * Checks how the state of an option is derived, how a list is brought into its shown form, and
 * what analytics gets from it. The table feeds single options to getFulfillmentState, while the
 * list test runs the whole path through prepareFulfillmentOptions. The helper below leaves
 * fulfillmentState unset, so the code under test has to supply it.
 */
import { createFulfillmentOptionsAnalyticsData, mapAvailabilityToRecord } from './availability';
import {
  BOPUS_NOT_AVAILABLE_FULFILLMENT_OPTION as noPickup,
  getFulfillmentState,
  prepareFulfillmentOptions,
  SDD_NOT_AVAILABLE_FULFILLMENT_OPTION as noSameDay,
  STH_NOT_AVAILABLE_FULFILLMENT_OPTION as noDelivery,
} from './fulfillmentOptions';
import {
  type FulfillmentGroup,
  FulfillmentMethod,
  FulfillmentState,
  type SkuFulfillmentOption,
} from './fulfillmentRecords';

const {
  STOREORDER: PICKUP,
  SAMEDAY: SAME_DAY,
  NEXTDAY: NEXT_DAY,
  ONLINEORDER: HOME,
  VDP,
  VDPDS,
  FREIGHT,
} = FulfillmentMethod;

/**
 * Only type 108 lands in the pickup group by default, the others in group 101. `more` is spread
 * last, so it can override any default.
 */
const option = (
  fulfillmentTypeId: number,
  availableQty: number,
  more: Partial<SkuFulfillmentOption> = {},
): SkuFulfillmentOption => ({
  fulfillmentTypeId: fulfillmentTypeId as SkuFulfillmentOption['fulfillmentTypeId'],
  groupTypeId: fulfillmentTypeId === PICKUP ? PICKUP : HOME,
  available: true,
  availableQty,
  ...more,
});
const no = { available: false };
const near = { sisterStoreAvailable: true };
/**
 * Type 103 without stock, but in the pickup group: the type is tested before the quantity, so 0
 * still gives BopusCallToOrder.
 */
const byPhone = option(VDPDS, 0, { groupTypeId: PICKUP });

// Stock counts only together with `available`: 5 pieces with `available: false` end as nearby
// stores or not available. Same day and next day ignore the quantity, so 0 is enough for them.
test.each([
  [option(PICKUP, 2), FulfillmentState.BopusInStock],
  [option(PICKUP, 0, near), FulfillmentState.BopusNearbyStores],
  [option(PICKUP, 0), FulfillmentState.BopusNotAvailable],
  [option(PICKUP, 5, { ...no, ...near }), FulfillmentState.BopusNearbyStores],
  [option(PICKUP, 5, no), FulfillmentState.BopusNotAvailable],
  [byPhone, FulfillmentState.BopusCallToOrder],
  [option(SAME_DAY, 0), FulfillmentState.SDD],
  [option(SAME_DAY, 3, no), FulfillmentState.SDDNotAvailable],
  [option(NEXT_DAY, 0), FulfillmentState.NDD],
  [option(NEXT_DAY, 3, no), FulfillmentState.SthNotAvailable],
  [option(FREIGHT, 1), FulfillmentState.SthInStock],
  [option(HOME, 0), FulfillmentState.SthNotAvailable],
  [option(HOME, 4, { groupTypeId: 7 as FulfillmentGroup }), undefined],
  [undefined, undefined],
])('%j is in state %p', (option, state) => {
  expect(getFulfillmentState(option)).toBe(state);
});

test('always shows pickup, same day and home delivery, in this order', () => {
  expect(prepareFulfillmentOptions()).toEqual([noPickup, noSameDay, noDelivery]);
  // Types 103 and 104 both come out as 101 and follow the order of homeDelivery, not of this
  // input. The unavailable 101 is dropped.
  const options = prepareFulfillmentOptions([
    byPhone,
    option(FREIGHT, 7, { displayLabel: 'Freight' }),
    option(HOME, 9, no),
    option(NEXT_DAY, 3),
    option(SAME_DAY, 3, no),
    option(PICKUP, 0, near),
  ]);
  expect(options).toMatchObject([
    { fulfillmentTypeId: PICKUP, fulfillmentState: FulfillmentState.BopusNearbyStores },
    noSameDay,
    { fulfillmentTypeId: NEXT_DAY },
    { fulfillmentTypeId: HOME, fulfillmentState: FulfillmentState.BopusCallToOrder, groupTypeId: PICKUP },
    { fulfillmentTypeId: HOME, fulfillmentState: FulfillmentState.SthInStock, displayLabel: 'Freight' },
  ]);
});

test('creates the analytics data for the availability of an item', () => {
  const fulfillmentOptions = [option(PICKUP, 2), option(HOME, 5), option(VDP, 2, no)];
  expect(createFulfillmentOptionsAnalyticsData({ fulfillmentOptions })).toEqual({
    bopusAvailability: true,
    sthAvailability: true,
    nddAvailability: false,
    sddAvailability: false,
    vdpAvailability: false,
    dsVdpAvailability: false,
    availabilityString: '108-true:101-true:107-false:106-false:102-true:103-false',
  });
  // With 3 wanted, the 2 for pickup no longer suffice, but the 5 for home delivery do.
  expect(createFulfillmentOptionsAnalyticsData({ fulfillmentOptions, itemQuantity: 3 })).toMatchObject({
    availabilityAtSelectedQtyString: '108-false:101-true:107-false:106-false',
  });
  // No option has type 112, and it still reads 0 instead of undefined.
  expect(mapAvailabilityToRecord(fulfillmentOptions)).toMatchObject({ [HOME]: 5, [PICKUP]: 2, 112: 0 });
});
