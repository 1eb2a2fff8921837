/*
 * Checks the parallel product lists, the record of a shelf's view and the choice of the badge. Two
 * products run through the tests: one with all its details and one with hardly any, which shows
 * where a list gets an empty entry and where it gets shorter. The shelf test reads the preferred
 * store from the shared store, and the badge test sets the clock.
 */
import { updatePreferredStore } from '@/features/stores/state/storesSlice';
import { store } from '@/core/store/store';
import { createFulfillmentOptionsAnalyticsData } from '@/features/fulfillment/state/availability';
import { FulfillmentMethod, FulfillmentState } from '@/features/fulfillment/state/fulfillmentRecords';
import { createProductListAnalyticsData, type ReportedProduct } from './productListData';
import { createScreenAnalyticsData } from './screenData';

const { STOREORDER: PICKUP, NEXTDAY: NEXT_DAY, ONLINEORDER: HOME } = FulfillmentMethod;

const inStore = { fulfillmentTypeId: PICKUP, groupTypeId: PICKUP, available: true, availableQty: 2 } as const;
/**
 * The options include home delivery, but the analytics data is computed from the store option
 * alone. That is why `sthList` starts with true in the list test and is [false] in the shelf test.
 */
const pads: ReportedProduct = {
  skuNumber: '123',
  brandName: 'Granite Stop',
  name: 'Brake Pads',
  price: '31.00',
  corePrice: '10.00',
  partNumber: 'GS1210',
  originalPartTypeId: 't1',
  parentProductId: 'p1',
  vehicleFitmentLabel: 'FIT',
  fulfillmentOptions: [
    { ...inStore, fulfillmentState: FulfillmentState.BopusNotAvailable },
    { ...inStore, fulfillmentTypeId: HOME, fulfillmentState: FulfillmentState.SthInStock },
  ],
  fulfillmentOptionsAnalyticsData: createFulfillmentOptionsAnalyticsData({ fulfillmentOptions: [inStore] }),
  bonusRewardsEligible: false,
  bestSeller: true,
};
/** A product whose details aren't loaded yet. */
const oil: ReportedProduct = {
  skuNumber: '456',
  name: 'Oil',
  imageUrl: 'https://pictures.example/a/20W50/image/2',
  vehicleFitmentLabel: 'NEED_MORE_INFO',
  bestSeller: true,
};

test('products are reported as lists, with fewer entries for a product without details', () => {
  // The oil has no core price, so that list has one entry for two products. Its name stands in for
  // the brand, and its part number 20W50 is taken from the picture's address.
  expect(createProductListAnalyticsData([pads, oil], NEXT_DAY)).toEqual({
    productIdList: ['123', '456'],
    productCorePriceList: ['10.00'],
    productBrandList: ['Granite Stop', 'Oil'],
    productPriceList: ['31.00', ''],
    productPartNumberList: ['GS1210', '20W50'],
    originalPartTypeIdList: ['t1', ''],
    productRepositoryIdList: ['p1', ''],
    bopusList: [true, false],
    sthList: [true, false],
    productFitmentCheckMessage: ['fits your vehicle', ''],
    productFullfillmentTypeList: ['NDD', 'NDD'],
  });
});

test('a shelf reports its categories, its store and the availability of its products', () => {
  const categories = ['Auto Parts', 'Brakes'];
  const route = { params: { productFindingMethod: 'Circular', productFindingMethodLocation: 'Home' } };
  // The store id is read when the record is created, so this has to be dispatched first.
  store.dispatch(updatePreferredStore({ storeNumber: '2107' } as Parameters<typeof updatePreferredStore>[0]));

  // The oil has no availability data and drops out of those lists, but it keeps its place among
  // the badges. Its badge is empty although it is a best seller, because `bonusRewardsEligible` is
  // still undefined. The categories also win over the route, whose 'Circular' isn't reported.
  expect(createScreenAnalyticsData(categories, [pads, oil], 'Featured', route)).toMatchObject({
    bopusList: [true],
    sthList: [false],
    nddList: [false],
    fulfillmentAvailabilityList: ['108-true:101-false:107-false:106-false:102-false:103-false'],
    categoryLevelName: 'level2',
    categoryLevel1: 'Auto Parts',
    categoryLevel2: 'Brakes',
    preferredstoreID: '2107',
    selectedsortValue: 'Featured',
    productBadgeDetails: ['Bestseller', ''],
    productFindingMethod: 'Category Drill Down',
    pfmLocation: 'Shop All: Brakes',
    currencyCode: 'USD',
  });
  // With no categories, the finding method of the route is used.
  expect(createScreenAnalyticsData([], [], 'Featured', route)).toMatchObject({
    categoryLevelName: 'level0',
    productFindingMethod: 'Circular',
    pfmLocation: 'Home',
  });
  // Without a route the key itself is absent, not merely undefined.
  expect(createScreenAnalyticsData([], [], 'Featured')).not.toHaveProperty('productFindingMethod');
});

// In the retailer's time zone it is already June 15.
test.each([
  ['06/15/2026', '06/15/2026', 'BonusRewards'],
  ['06/16/2026', '06/30/2026', 'Bestseller'],
  ['06/01/2026', '06/14/2026', 'Bestseller'],
  ['06/01/2026', undefined, 'Bestseller'],
])('with bonus rewards from %s to %s, the badge is %s', (bonusRewardStartDate, bonusRewardEndDate, badge) => {
  // This is 00:30 on June 15 at -06:00. Rewards that start on June 15 have therefore been running
  // for half an hour, and those that end on June 14 are just over.
  jest.setSystemTime(Date.parse('2026-06-14T23:30:00-07:00'));
  const product = { ...pads, bonusRewardsEligible: true, bonusRewardStartDate, bonusRewardEndDate };
  // When the rewards don't apply or lack an end date, the badge falls back to the best seller mark
  // of the pads.
  expect(createScreenAnalyticsData([], [product], '').productBadgeDetails).toEqual([badge]);
});
