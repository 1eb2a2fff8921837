import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { dayjs } from '@/core/dayjs';
import { dispatch } from '@/core/store/storeAccess';
import { prepareFulfillmentOptions } from '@/features/fulfillment/state/fulfillmentOptions';
import {
  FulfillmentMethod,
  type SkuFulfillmentOption,
} from '@/features/fulfillment/state/fulfillmentRecords';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import type { StoreDetails } from '@/features/stores/api/wire';
import { updatePreferredStore } from '@/features/stores/state/storesSlice';
import type { Product } from '../../state/productRecords';
import { ShelfProductItem } from './ShelfProductItem';

const { STOREORDER: PICKUP, SAMEDAY: SAME_DAY, ONLINEORDER: HOME } = FulfillmentMethod;

dispatch(
  setMonetateFlagsState({
    useBonusRewardsBadge: true,
    useBestSellerBadge: true,
    useRecommendedBadge: true,
    useDealsFlow: true,
  }),
);
dispatch(
  setVehicleState({
    vehicleCount: 1,
    defaultVehicle: {
      vehicleId: '1',
      catalogVehicleId: '1',
      displayName: '2019 Mercedes-Benz Sprinter 2500 Cargo Van 3.0L V6 Diesel',
    } as GarageVehicle,
  }),
);
dispatch(
  updatePreferredStore({ storeNumber: '2107', address1: '7310 Dodge Street' } as unknown as StoreDetails),
);

const option = (fulfillmentTypeId: number, availableQty: number, more: Partial<SkuFulfillmentOption> = {}) =>
  ({
    fulfillmentTypeId,
    groupTypeId: fulfillmentTypeId === PICKUP ? PICKUP : HOME,
    available: availableQty > 0,
    availableQty,
    ...more,
  }) as SkuFulfillmentOption;

const pads = {
  name: 'Granite Stop Ceramic Brake Pads, Front',
  id: 'GS693695F',
  skuNumber: '97392634',
  partNumber: 'GS693695F',
  note: '',
  vehicleFitmentLabel: 'FIT',
  imageUrl: '',
  location: 'Front',
  seoUrl: '/auto-parts/brakes/brake-pads/p/granite-stop/97392634_0_0',
  application: '',
  originalPartTypeId: '1',
  configurableSku: false,
  loadingSkuDetails: false,
  overallRating: 4.3,
  totalReviewCount: 17,
  price: '72.99',
  strikethroughPrice: '',
  discountPrice: '0',
  corePrice: '',
  warranty: 'Limited-Lifetime',
  fulfillmentOptions: prepareFulfillmentOptions([
    option(PICKUP, 4),
    option(SAME_DAY, 4),
    option(HOME, 40, { estimatedDeliveryDate: 'Est. Delivery: Mar. 07' }),
  ]),
} as unknown as Product;

const day = (fromToday: number) => dayjs().add(fromToday, 'day').format('MM/DD/YYYY');
const bonus: Partial<Product> = {
  bonusRewardsEligible: true,
  bonusRewardsAmount: 10,
  bonusRewardStartDate: day(-3),
  bonusRewardEndDate: day(3),
};

const frame = { navigate: () => {}, isFocused: () => true, addListener: () => () => {} } as never;
const Frame = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={frame}>
    <NavigationRouteContext value={{ key: 'Shelf', name: 'Shelf', params: {} }}>
      {children}
    </NavigationRouteContext>
  </NavigationContext>
);
const show = (more: Partial<Product>) => (
  <Frame>
    <ShelfProductItem item={{ ...pads, ...more }} addMonetateEvent={() => {}} onRetryDetails={() => {}} />
  </Frame>
);

export default {
  plain: show({}),
  'prices still to come': show({ loadingSkuDetails: true }),
  'prices that failed': show({ hasNoSkuDetails: true }),
  'all at once': show({
    ...bonus,
    recommended: true,
    name: 'Hollis & Pike Professional Series Remanufactured Four-Piston Brake Caliper with Bracket and Hardware, Front Passenger Side',
    corePrice: '145.5',
    price: '1249.99',
    dealsAvailableQty: 2,
    dealConfigurableLabel: '2 Deals Available',
    application: 'With 13.6 in. front rotors,3.0L engine',
    note: 'Loaded caliper with new pads, pins and boots. Bleed the brakes after the installation, and return the old caliper in its box within 45 days.',
    vehicleFitmentLabel: 'DOESNOTFIT',
  }),
  'best seller on sale': show({
    bestSeller: true,
    price: '49.99',
    strikethroughPrice: '64.99',
    discountPrice: '49.99',
    vehicleFitmentLabel: 'NEED_MORE_INFO',
  }),
  'nothing known, nothing there': show({
    overallRating: 0,
    totalReviewCount: 0,
    warranty: '',
    location: '',
    price: '',
    recordType: 'Non-App',
    fulfillmentOptions: prepareFulfillmentOptions([]),
  }),
  'made to order': show({
    configurableSku: true,
    price: '89.5',
    vehicleFitmentLabel: 'NOT_VEHICLE_SPECIFIC',
  }),
};
