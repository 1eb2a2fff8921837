/*
 * Checks the record of a product page's view and the texts that describe filters. The filter test
 * works on the shared store: it reads the text while no filter is set, then dispatches filters and
 * reads it again, so the order of its steps matters.
 */
import { store } from '@/core/store/store';
import { setFilterAnalyticsState } from '@/features/catalogue/state/filterAnalyticsSlice';
import { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { constructAnalyticsFilterEvent, setAnalyticsFilter } from './filterData';
import { createPDPAnalyticsData } from './productDetailData';

test('the view of a product page describes its product', () => {
  const bonus = { bonusRewardStartDate: '06/01/2026', bonusRewardEndDate: '06/30/2026' };
  // The badge depends on the clock, which has to stand within June 2026 for these bonus dates to
  // count.
  const pads = { skuNumber: '123', price: '49.99', vehicleFitmentLabel: VehicleFitment.FIT, ...bonus };
  const fulfillmentOptionsAnalyticsData = { sthAvailability: true, availabilityString: '101-true' };
  expect(
    createPDPAnalyticsData({ ...pads, bonusRewardsEligible: true, fulfillmentOptionsAnalyticsData }),
  ).toMatchObject({
    sthList: [true],
    fulfillmentAvailabilityList: ['101-true'],
    productPrice: ['49.99'],
    productBrandList: [''],
    productFitmentCheckMessage: 'fits your vehicle',
    productBadgeDetails: ['BonusRewards'],
  });
  // Without availability data the lists still hold one entry, which is undefined. Without
  // `bonusRewardsEligible` the product counts as not eligible, so its badge is empty.
  expect(createPDPAnalyticsData(pads)).toMatchObject({ sthList: [undefined], productBadgeDetails: [''] });
});

test('a filter is reported when it is chosen, and all filters with the next view', () => {
  const clearlane = { filterGroup: 'Brand', name: 'Clearlane', selected: false };
  expect(constructAnalyticsFilterEvent(clearlane)).toEqual({
    event_name: 'applyFilter',
    selectedFilterValue: 'Standard: Brand: Clearlane',
  });
  // A selected filter is removed by the tap, and the given type replaces the default 'Standard'.
  expect(constructAnalyticsFilterEvent({ ...clearlane, selected: true, type: 'One Click' })).toEqual({
    event_name: 'removeFilter',
    selectedFilterValue: 'One Click: Brand: Clearlane',
  });

  // This has to run before the first dispatch, as the filters stay in the store.
  expect(setAnalyticsFilter()).toBe('');
  store.dispatch(setFilterAnalyticsState({ filter: clearlane }));
  store.dispatch(setFilterAnalyticsState({ filter: { ...clearlane, name: 'Stopwell' } }));
  store.dispatch(
    setFilterAnalyticsState({
      filter: { filterGroup: 'Price', name: 'Under $25' },
      filterType: 'Quick Filter',
    }),
  );
  // Both brands share a group, so they form one entry with a comma, while " | " separates the
  // groups.
  expect(setAnalyticsFilter()).toBe('Standard: Brand: Clearlane, Stopwell | Quick Filter: Price: Under $25');
});
