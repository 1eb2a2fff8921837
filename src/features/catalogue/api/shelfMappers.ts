/*
 * Turns the reply for a shelf page into the product list, filters and product finder that the
 * app's state uses. Each record first becomes a product without price, stock or rating, marked as
 * still loading. By default that list is returned at once; with `fetchSkuDetails` it first goes
 * through `addSkuDetails`, which fills the gaps and settles the recommendation. Facets take a
 * separate path: one mapper finds their values, groups them and collects the selected ones, and
 * the quick filters reuse it.
 */
import { shouldDisplayBonusRewardsBanner } from '@/analytics/payloads/shouldDisplayBonusRewardsBanner';
import { mayNotFit, VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import type { Product, ProductListResults, Refinement } from '../state/productRecords';
import { mayDependOnEngine } from './mayDependOnEngine';
import { mapProductFinder } from './productFinderMapper';
import { addSkuDetails } from './skuDetails';
import type {
  CategoryProductsReply,
  FacetReply,
  FacetValueReply,
  ProductListReply,
  ShelfRecord,
} from './wire';

/** Determines the fitment from the data of the shelf. */
export function parseVehicleFitmentShelf(
  isFit?: boolean,
  vehicleId?: string | null,
  fitmentLabel?: string,
  mayDependOnEngine = false,
): VehicleFitment {
  // The order of the checks matters. The universal label wins even without a vehicle, so it has to
  // come before the check for one.
  if (fitmentLabel === 'Universal Products') return VehicleFitment.NOT_VEHICLE_SPECIFIC;
  // An empty id counts as no vehicle, just like null. Without this check, such a product would go
  // on to the fit flag and could be reported as not fitting.
  if (!vehicleId) return VehicleFitment.UNKNOWN;
  // A missing flag counts as no fit. Engine questions matter only after this point: a fitting part
  // with such questions gives NEED_MORE_INFO instead of FIT.
  if (!isFit) return VehicleFitment.DOESNOTFIT;
  return mayDependOnEngine ? VehicleFitment.NEED_MORE_INFO : VehicleFitment.FIT;
}

/**
 * Applies only to the first product of a list, and only if it has no other badge. The rating, which loads later,
 * decides in the end.
 */
const isRecommendable = (record: ShelfRecord) =>
  !record.bestSeller &&
  !record.sponsoredProductFlag &&
  !shouldDisplayBonusRewardsBanner({ ...record, bonusRewardEligible: !!record.bonusRewardEligible });

/**
 * Builds the product from the shelf data alone. `loadingSkuDetails` stays true and `recommended`
 * false until the SKU details are merged in. `skuNumber` has to be the `itemId`, because prices
 * and ratings are looked up by it later. In `note`, a missing part joins as an empty string, and
 * the trim removes the leftover space.
 */
const toProduct = (record: ShelfRecord, vehicleId?: string | null): Product => ({
  name: record.itemDescription ?? '',
  id: record.partNumber ?? '',
  identifier: record.itemId,
  skuNumber: record.itemId,
  partNumber: record.partNumber ?? '',
  note: [record.quickNote, record.technicalNote].join(' ').trim(),
  vehicleFitmentLabel: parseVehicleFitmentShelf(
    record.vehicleFitmentFlag,
    vehicleId,
    record.vehicleFitmentLabel,
    mayDependOnEngine(record.applicationQuestions),
  ),
  imageUrl: record.itemImageUrl ?? '',
  location: record.itemLocation ?? '',
  bestSeller: record.bestSeller,
  recommended: false,
  seoUrl: record.productDetailsPageUrl ?? '',
  application: record.applicationQuestions?.join(',') ?? '',
  oemPartNumber: record.oemPartNumber ?? '',
  parentProductId: record.eCommerceProductId ?? '',
  originalPartTypeId: record.originalPartTypeId ?? '',
  recordType: record.recordType,
  brandName: record.brandName,
  loadingSkuDetails: true,
  configurableSku: record.configurableSkuFlag ?? false,
  bonusRewardsEligible: record.bonusRewardEligible ?? false,
  bonusRewardsAmount: record.bonusRewardAmount ?? 0,
  bonusRewardStartDate: record.bonusRewardStartDate,
  bonusRewardEndDate: record.bonusRewardEndDate,
  bonusRewardLegal: record.bonusRewardLegal,
  bonusRewardCopy: record.bonusRewardCopy,
  bonusRewardLimit: record.bonusRewardLimit,
});

/**
 * The selected flag comes as a boolean or as text, so it is compared as text: true and "true"
 * select the value, while "false" doesn't, although it is a truthy string. The display name also
 * serves as the filter's id.
 */
export const mapFacet = (value: FacetValueReply): Omit<Refinement, 'filterGroup'> => ({
  disabledRefinement: false,
  name: value.facetValueDisplayName ?? '',
  filterId: value.facetValueDisplayName ?? '',
  selected: String(value.selectedFlag) === 'true',
  refinementUrl: value.seoUrl ?? '',
  count: value.itemCount,
});

/**
 * Recognises the values by their shape, because the name of their field varies. `Object(value)`
 * lets the `in` check run on null and primitives, where it would throw otherwise. An empty array
 * doesn't match.
 */
const isValueList = (field: unknown): field is FacetValueReply[] =>
  Array.isArray(field) && field.some((value) => 'facetValueDisplayName' in Object(value));

/**
 * Takes the first field that holds values. A facet without such a field gives an empty array,
 * which `mapFilters` then drops.
 */
const toRefinements = (facet: FacetReply): Refinement[] =>
  (Object.values(facet).find(isValueList) ?? []).map((value) => ({
    ...mapFacet(value),
    filterGroup: facet.facetDisplayName,
  }));

/** Returns the filters of a list by group, and the selected ones. */
export function mapFilters(
  facets: readonly FacetReply[] = [],
): Pick<ProductListResults, 'selectedFilters' | 'mappedFilters'> {
  // Groups without values are left out, so they appear in neither result.
  const groups = facets
    .map((facet) => [facet.facetDisplayName, toRefinements(facet)] as const)
    .filter(([, refinements]) => refinements.length > 0);
  // If two facets have the same name, the later one replaces the earlier in `mappedFilters`, while
  // `selectedFilters` keeps the selected values of both.
  return {
    selectedFilters: groups.flatMap(([, refinements]) => refinements.filter(({ selected }) => selected)),
    mappedFilters: Object.fromEntries(groups),
  };
}

/**
 * Keeps the facets flagged for one click and flattens their groups into a single list of values.
 */
export const mapQuickFilters = (quickFilters: readonly FacetReply[] = []) =>
  Object.values(mapFilters(quickFilters.filter((facet) => facet.isOneClickFilter)).mappedFilters).flat();

interface ShelfPage {
  categoryProducts?: ProductListReply;
  /** May contain the product finder. */
  categoryProductResponse?: CategoryProductsReply;
  /** The catalogue's id of the vehicle for which the page was loaded. */
  vehicleId?: string | null;
  /** Also waits for prices, availability and ratings. By default the tiles show first, and these follow. */
  fetchSkuDetails?: boolean;
  /** True for the first page of the list. */
  initialLoad?: boolean;
}

export async function mapShelfItemResponseRA({
  categoryProducts = {},
  categoryProductResponse,
  vehicleId,
  fetchSkuDetails,
  initialLoad,
}: ShelfPage): Promise<ProductListResults> {
  const { skuRecords = [], facets, quickFilters, pageDisplayName, totalNumberOfRecords } = categoryProducts;
  // Only the first record of the first page can become recommendable, and not if the part may not
  // fit. This is just a precondition: `mapSkuDetailsToProductList` later also asks for a rating of
  // at least 4, so 3.9 isn't enough.
  let productList = skuRecords.map((record, i): Product => {
    const product = toProduct(record, vehicleId);
    const isFirst = !!initialLoad && i === 0;
    return {
      ...product,
      isRecommendable: isFirst && isRecommendable(record) && !mayNotFit(product.vehicleFitmentLabel),
    };
  });
  // An empty list skips the request, which would otherwise be sent without any SKU. A failure to
  // load prices rejects the whole page, but a null rating result doesn't.
  if (fetchSkuDetails && productList.length > 0) productList = await addSkuDetails(productList);
  return {
    productList,
    catLabel: pageDisplayName ?? '',
    resultCount: totalNumberOfRecords ?? 0,
    ...mapFilters(facets),
    oneClickFilters: mapQuickFilters(quickFilters),
    productFinder: mapProductFinder(categoryProductResponse),
  };
}
