import { store } from '@/core/store/store';
import { setFilterAnalyticsState } from '@/features/catalogue/state/filterAnalyticsSlice';
import { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { constructAnalyticsFilterEvent, setAnalyticsFilter } from './filterData';
import { createPDPAnalyticsData } from './productDetailData';

test('the view of a product page tells of its product', () => {
  const bonus = { bonusRewardStartDate: '06/01/2026', bonusRewardEndDate: '06/30/2026' };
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
  expect(createPDPAnalyticsData(pads)).toMatchObject({ sthList: [undefined], productBadgeDetails: [''] });
});

test('filters are told as they are chosen, and all together with the next view', () => {
  const duralane = { filterGroup: 'Brand', name: 'Duralane', selected: false };
  expect(constructAnalyticsFilterEvent(duralane)).toEqual({
    event_name: 'applyFilter',
    selectedFilterValue: 'Standard: Brand: Duralane',
  });
  expect(constructAnalyticsFilterEvent({ ...duralane, selected: true, type: 'One Click' })).toEqual({
    event_name: 'removeFilter',
    selectedFilterValue: 'One Click: Brand: Duralane',
  });

  expect(setAnalyticsFilter()).toBe('');
  store.dispatch(setFilterAnalyticsState({ filter: duralane }));
  store.dispatch(setFilterAnalyticsState({ filter: { ...duralane, name: 'Stopwell' } }));
  store.dispatch(
    setFilterAnalyticsState({
      filter: { filterGroup: 'Price', name: 'Under $25' },
      filterType: 'Quick Filter',
    }),
  );
  expect(setAnalyticsFilter()).toBe('Standard: Brand: Duralane, Stopwell | Quick Filter: Price: Under $25');
});
