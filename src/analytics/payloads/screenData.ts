/*
 * Builds the record of a shelf's or category's view from its products, its category path, the
 * chosen sorting and the route that led there. The general product lists form the base, and
 * availability, badges, store, finding method and category levels are laid over them. The
 * preferred store is read from the global state at the moment of the call, so the result depends
 * on more than the arguments.
 */
import { getState } from '@/core/store/storeAccess';
import { getStoreId } from '@/features/stores/state/storesSlice';
import type { FulfillmentOptionsAnalyticsData } from '@/features/fulfillment/state/availability';
import { ProductBannerType } from '@/features/fulfillment/state/fulfillmentRecords';
import { ProductFindingMethod } from './productFinding';
import { createProductListAnalyticsData, type ReportedProduct } from './productListData';
import { shouldDisplayBonusRewardsBanner } from './shouldDisplayBonusRewardsBanner';

interface Route {
  params?: { productFindingMethod?: string; productFindingMethodLocation?: string };
}

/**
 * Passes eligibility on under the slightly different name that the banner check expects. An
 * undefined value counts as not eligible.
 */
export const hasBonusRewards = ({ bonusRewardsEligible = false, ...product }: ReportedProduct) =>
  shouldDisplayBonusRewardsBanner({ ...product, bonusRewardEligible: bonusRewardsEligible });

/** The badge of a product. There is none until the product's details are loaded, as they include the bonus rewards. */
function getBadge(product: ReportedProduct) {
  // The comparison is with undefined on purpose: false means that the details are loaded, and the
  // checks below may then run.
  if (product.bonusRewardsEligible === undefined) return ProductBannerType.NoBadge;
  // The order is the priority: a best seller with running bonus rewards gets the badge of the
  // rewards.
  if (hasBonusRewards(product)) return ProductBannerType.BonusRewards;
  if (product.bestSeller) return ProductBannerType.BestSeller;
  return product.recommended ? ProductBannerType.Recommended : ProductBannerType.NoBadge;
}

/**
 * The last category wins over the route: for 'Auto Parts' and 'Brakes' the location is "Shop All:
 * Brakes", whatever the route says.
 */
function getFindingMethod(categories: readonly string[], params: Route['params']) {
  const lastCategory = categories.at(-1);
  if (lastCategory !== undefined)
    return {
      productFindingMethod: ProductFindingMethod.CategoryDrillDown,
      pfmLocation: `Shop All: ${lastCategory}`,
    };
  // Returning no keys keeps both fields out of the record. A location without a method isn't
  // reported either.
  if (!params?.productFindingMethod) return {};
  return {
    productFindingMethod: params.productFindingMethod,
    pfmLocation: params.productFindingMethodLocation,
  };
}

/** The data of the view of a shelf or category. */
export function createScreenAnalyticsData(
  categories: readonly string[],
  products: readonly ReportedProduct[],
  selectedsortValue: string,
  route?: Route,
) {
  // Products without availability data are dropped here, so the lists made from this can be
  // shorter than `productIdList`. They still line up with one another.
  const availabilities = products.flatMap(
    ({ fulfillmentOptionsAnalyticsData }) =>
      (fulfillmentOptionsAnalyticsData as FulfillmentOptionsAnalyticsData | undefined) ?? [],
  );
  // The product lists have to be spread first, because `bopusList` and `sthList` below replace the
  // ones they bring along. Category keys count from 1, so two categories give `categoryLevel1`,
  // `categoryLevel2` and the level name "level2".
  return {
    ...createProductListAnalyticsData(products),
    bopusList: availabilities.map(({ bopusAvailability }) => bopusAvailability),
    sthList: availabilities.map(({ sthAvailability }) => sthAvailability),
    nddList: availabilities.map(({ nddAvailability }) => nddAvailability),
    sddList: availabilities.map(({ sddAvailability }) => sddAvailability),
    vdpList: availabilities.map(({ vdpAvailability }) => vdpAvailability),
    dsVdpList: availabilities.map(({ dsVdpAvailability }) => dsVdpAvailability),
    fulfillmentAvailabilityList: availabilities.map(({ availabilityString }) => availabilityString),
    categoryLevelName: `level${categories.length}`,
    preferredstoreID: getStoreId(getState()),
    selectedsortValue,
    productBadgeDetails: products.map(getBadge),
    ...getFindingMethod(categories, route?.params),
    currencyCode: 'USD',
    ...(Object.fromEntries(categories.map((name, i) => [`categoryLevel${i + 1}`, name])) as Record<
      `categoryLevel${number}`,
      string
    >),
  };
}

export type ScreenAnalyticsData = ReturnType<typeof createScreenAnalyticsData>;
