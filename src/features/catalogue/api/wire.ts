import type { SkuFulfillmentOption } from '@/features/fulfillment/state/fulfillmentRecords';
import type { PageTypeResult } from '../state/productRecords';

/** Where the customer earns reward dollars on top, shelf records and product pages say it alike. */
export interface BonusRewardFields {
  bonusRewardEligible?: boolean;
  bonusRewardAmount?: number;
  /** Written "MM/DD/YYYY", like the end. */
  bonusRewardStartDate?: string;
  bonusRewardEndDate?: string;
  bonusRewardCopy?: string;
  bonusRewardLegal?: string;
  bonusRewardLimit?: string;
}

/** A product as a shelf lists it: without price and stock. */
export interface ShelfRecord extends BonusRewardFields {
  itemId: string;
  itemDescription?: string;
  partNumber?: string;
  quickNote?: string;
  technicalNote?: string;
  vehicleFitmentFlag?: boolean;
  vehicleFitmentLabel?: string;
  applicationQuestions?: string[];
  itemImageUrl?: string;
  itemLocation?: string;
  productDetailsPageUrl?: string;
  oemPartNumber?: string;
  eCommerceProductId?: string;
  originalPartTypeId?: string;
  recordType?: string;
  brandName?: string;
  bestSeller?: boolean;
  sponsoredProductFlag?: boolean;
  configurableSkuFlag?: boolean;
}

export interface FacetValueReply {
  facetValueDisplayName?: string;
  selectedFlag?: boolean | string;
  seoUrl?: string;
  itemCount?: number;
}

/** Its values are in a list whose name differs between the services. */
export interface FacetReply {
  facetDisplayName: string;
  isOneClickFilter?: boolean;
  [field: string]: unknown;
}

/** A page of a shelf, of a brand's shelf or of search results. */
export interface ProductListReply {
  pageDisplayName?: string;
  totalNumberOfRecords?: number;
  skuRecords?: ShelfRecord[];
  facets?: FacetReply[];
  quickFilters?: FacetReply[];
}

export interface PageTypesReply {
  pageTypeResult?: PageTypeResult;
  /** How the vehicle catalogue calls the same. */
  acesPageTypeResult?: PageTypeResult;
  redirectUrl?: string;
  redirectPageType?: string;
}

/** Blocks of content for a shelf. One of them may help to choose among its products. */
export interface CategoryProductsReply {
  contents?: {
    contents?: { shelfPageBody?: { name?: string; contents?: ProductFinderReply[] }[] }[];
  };
}

export interface ProductFinderReply {
  header?: string;
  description?: string;
  backgroundImage?: string;
  warningMessage?: string;
  warning?: string;
  ProductFinder?: { attribute?: string; value?: string; subtext?: string }[];
  /** And for each column, counted from 1: `imageColumn1`, `tooltipColumnHeader1`, `tooltipColumnContent1`. */
  [column: string]: unknown;
}

/** What a SKU costs and how it can be had. */
export interface SkuDetailsRecord {
  warranty?: string;
  catalogVehicleId?: string;
  availabilityInfoVO: { skuId: string };
  kVBadgesFlagVO?: { dealAvailable?: boolean };
  skuPricingAndAvailability: {
    skuId: string;
    productId?: string;
    retailPrice?: number | null;
    discountedPrice?: number | null;
    lowestPrice?: number | null;
    /** Made to order, so that its price depends on what is chosen. */
    configurableSku?: boolean;
    corePrice?: number | null;
    brandName?: string;
    categoryId?: string;
    dealsAvailableQty?: number;
    dealConfigurableLabel?: string;
    rebateUrl?: string;
    /** Missing where nothing is known of its stock, as of a part that is no longer sold. */
    skuAvailabilityInfo?: { fulfillmentOptions?: SkuFulfillmentOption[] };
  };
}
