import type { SkuFulfillmentOption, VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';

/** The record behind every product tile of shelves and search results. */
export interface Product {
  name: string;
  /** The same as `partNumber`. To tell products apart, compare `skuNumber`. */
  id: string;
  /** The same as `skuNumber`. */
  identifier: string;
  skuNumber: string;
  partNumber: string;
  note: string;
  vehicleFitmentLabel: VehicleFitment;
  imageUrl: string;
  location: string;
  /** The path of its product page. */
  seoUrl: string;
  application: string;
  /** The maker's number of the part which this one replaces, if it was found by that. */
  oemPartNumber: string;
  parentProductId: string;
  originalPartTypeId: string;
  recordType?: string;
  brandName?: string;
  bestSeller?: boolean;
  recommended?: boolean;
  /** It becomes `recommended` if its rating, which comes with the prices, is good. */
  isRecommendable?: boolean;
  configurableSku: boolean;
  bonusRewardsEligible?: boolean;
  bonusRewardsAmount?: number;
  /** Written "MM/DD/YYYY", like the end. */
  bonusRewardStartDate?: string;
  bonusRewardEndDate?: string;
  bonusRewardLegal?: string;
  bonusRewardCopy?: string;
  bonusRewardLimit?: string;
  /** True until prices, availability and ratings have come, which are the fields below. */
  loadingSkuDetails: boolean;
  /** They could not be had, which says nothing about the product. */
  hasNoSkuDetails?: boolean;
  overallRating?: number;
  totalReviewCount?: number;
  ratingDistribution?: { ratingValue: number; count: number }[];
  price?: string;
  strikethroughPrice?: string;
  discountPrice?: string;
  corePrice?: string;
  warranty?: string;
  categoryId?: string;
  fulfillmentOptions?: SkuFulfillmentOption[];
  nddAvailable?: boolean;
  fulfillmentOptionsAnalyticsData?: Record<string, unknown>;
  dealsAvailableQty?: number;
  dealConfigurableLabel?: string;
}

/** One value by which a product list can be narrowed. */
export interface Refinement {
  /** The facet's name: "Brand". */
  filterGroup: string;
  name: string;
  filterId: string;
  selected: boolean;
  disabledRefinement: boolean;
  /** The list as it is after a tap on the value. */
  refinementUrl: string;
  count?: number;
}

export interface ProductFinderItem {
  attribute?: string;
  value?: string;
  subtext: string;
  imageUrl?: string;
  tooltipHeader?: string;
  tooltipContent: string;
}

/** Helps to choose among the products of a shelf by a specification, such as a battery's size. */
export interface ProductFinderData {
  header?: string;
  description: string;
  backgroundImage?: string;
  warningMessage: string;
  productFinderItems: ProductFinderItem[];
}

/** A part type shown as a picture above search results. The vehicle catalogue names some fields in its own way. */
export interface VisualCategory {
  documentId: string;
  productSeoUrl?: string;
  taxonomyPath?: string;
  productImageUrl?: string;
  partTypeName?: string;
  productCanonicalUrl?: string;
  partGroupName?: string;
  canonicalUrl?: string;
}

/** One page of a shelf or of search results, with its filters. */
export interface ProductListResults {
  productList: Product[];
  /** How many products the whole list has. */
  resultCount: number;
  catLabel?: string;
  selectedFilters: Refinement[];
  /** By facet name, in the order of the back end. */
  mappedFilters: Record<string, Refinement[]>;
  oneClickFilters?: Refinement[];
  productFinder?: ProductFinderData;
  visualCategories?: VisualCategory[];
}

/** What the back end says of a catalogue path. */
export interface PageTypeResult {
  pageType?: string;
  canonicalPath?: string;
  taxonomyPath?: string;
  botEnabledFacetPath?: string;
}
