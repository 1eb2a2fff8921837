import type { SkuFulfillmentOption, VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';

/** A product in a list, such as a shelf or search results. */
export interface Product {
  name: string;
  /** Same as `partNumber`. To distinguish products, compare `skuNumber`. */
  id: string;
  /** Same as `skuNumber`. */
  identifier: string;
  skuNumber: string;
  partNumber: string;
  note: string;
  vehicleFitmentLabel: VehicleFitment;
  imageUrl: string;
  location: string;
  /** The path of the product page. */
  seoUrl: string;
  application: string;
  /** The manufacturer's number of the replaced part, if the search has found this product by that number. */
  oemPartNumber: string;
  parentProductId: string;
  originalPartTypeId: string;
  recordType?: string;
  brandName?: string;
  bestSeller?: boolean;
  recommended?: boolean;
  /** The product becomes `recommended` if its rating is good. The rating loads with the prices. */
  isRecommendable?: boolean;
  configurableSku: boolean;
  bonusRewardsEligible?: boolean;
  bonusRewardsAmount?: number;
  /** "MM/DD/YYYY", like the end date. */
  bonusRewardStartDate?: string;
  bonusRewardEndDate?: string;
  bonusRewardLegal?: string;
  bonusRewardCopy?: string;
  bonusRewardLimit?: string;
  /** True until prices, availability and ratings have loaded. These are the fields below. */
  loadingSkuDetails: boolean;
  /** Prices, availability and ratings couldn't be loaded. This says nothing about the product. */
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

/** A value of a filter. */
export interface Refinement {
  /** The name of the facet, such as "Brand". */
  filterGroup: string;
  name: string;
  filterId: string;
  selected: boolean;
  disabledRefinement: boolean;
  /** The URL of the list after a press on this value. */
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

/** Specifications for choosing a product, such as the size of a battery. */
export interface ProductFinderData {
  header?: string;
  description: string;
  backgroundImage?: string;
  warningMessage: string;
  productFinderItems: ProductFinderItem[];
}

/** A part type with a picture, above search results. Some fields have another name in the vehicle catalogue. */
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

/** A page of a shelf or of search results, with its filters. */
export interface ProductListResults {
  productList: Product[];
  /** The number of products in the whole list. */
  resultCount: number;
  catLabel?: string;
  selectedFilters: Refinement[];
  /** Grouped by facet, in the order of the back end. */
  mappedFilters: Record<string, Refinement[]>;
  oneClickFilters?: Refinement[];
  productFinder?: ProductFinderData;
  visualCategories?: VisualCategory[];
}

/** The type of page that a path of the catalogue opens. */
export interface PageTypeResult {
  pageType?: string;
  canonicalPath?: string;
  taxonomyPath?: string;
  botEnabledFacetPath?: string;
}
