import { createFulfillmentOptionsAnalyticsData, mapAvailabilityToRecord } from './availability';
import {
  BOPUS_NOT_AVAILABLE_FULFILLMENT_OPTION as noPickup,
  getFulfillmentState,
  prepareFulfillmentOptions,
  SDD_NOT_AVAILABLE_FULFILLMENT_OPTION as noSameDay,
  STH_NOT_AVAILABLE_FULFILLMENT_OPTION as noDelivery,
} from './fulfillmentOptions';
import type { SkuFulfillmentOption } from './fulfillmentRecords';

const option = (
  fulfillmentTypeId: number,
  availableQty: number,
  more: Partial<SkuFulfillmentOption> = {},
): SkuFulfillmentOption => ({
  fulfillmentTypeId: fulfillmentTypeId as SkuFulfillmentOption['fulfillmentTypeId'],
  groupTypeId: fulfillmentTypeId === 108 ? 108 : 101,
  available: true,
  availableQty,
  ...more,
});
const no = { available: false };
const near = { sisterStoreAvailable: true };
const byPhone = option(103, 0, { groupTypeId: 108 });

test.each([
  [option(108, 2), 1],
  [option(108, 0, near), 2],
  [option(108, 0), 4],
  [option(108, 5, { ...no, ...near }), 2],
  [option(108, 5, no), 4],
  [byPhone, 3],
  [option(106, 0), 5],
  [option(106, 3, no), 10],
  [option(107, 0), 6],
  [option(107, 3, no), 9],
  [option(104, 1), 8],
  [option(101, 0), 9],
  [option(101, 4, { groupTypeId: 7 as 101 }), undefined],
  [undefined, undefined],
])('%j is in state %p', (given, state) => {
  expect(getFulfillmentState(given)).toBe(state);
});

test('always shows pickup, same day and home delivery, in this order', () => {
  expect(prepareFulfillmentOptions()).toEqual([noPickup, noSameDay, noDelivery]);
  const options = prepareFulfillmentOptions([
    byPhone,
    option(104, 7, { displayLabel: 'Freight' }),
    option(101, 9, no),
    option(107, 3),
    option(106, 3, no),
    option(108, 0, near),
  ]);
  expect(options).toMatchObject([
    { fulfillmentTypeId: 108, fulfillmentState: 2 },
    noSameDay,
    { fulfillmentTypeId: 107 },
    { fulfillmentTypeId: 101, fulfillmentState: 3, groupTypeId: 108 },
    { fulfillmentTypeId: 101, fulfillmentState: 8, displayLabel: 'Freight' },
  ]);
});

test('creates the analytics data for the availability of an item', () => {
  const fulfillmentOptions = [option(108, 2), option(101, 5), option(102, 2, no)];
  expect(createFulfillmentOptionsAnalyticsData({ fulfillmentOptions })).toEqual({
    bopusAvailability: true,
    sthAvailability: true,
    nddAvailability: false,
    sddAvailability: false,
    vdpAvailability: false,
    dsVdpAvailability: false,
    availabilityString: '108-true:101-true:107-false:106-false:102-true:103-false',
  });
  expect(createFulfillmentOptionsAnalyticsData({ fulfillmentOptions, itemQuantity: 3 })).toMatchObject({
    availabilityAtSelectedQtyString: '108-false:101-true:107-false:106-false',
  });
  expect(mapAvailabilityToRecord(fulfillmentOptions)).toMatchObject({ 101: 5, 108: 2, 112: 0 });
});
