import type { SkuFulfillmentOption } from '@/features/fulfillment/state/fulfillmentRecords';
import type { PageTypeResult } from '../state/productRecords';

/** The extra reward dollars for a product. Shelf records and product pages have the same fields. */
export interface BonusRewardFields {
  bonusRewardEligible?: boolean;
  bonusRewardAmount?: number;
  /** "MM/DD/YYYY", like the end date. */
  bonusRewardStartDate?: string;
  bonusRewardEndDate?: string;
  bonusRewardCopy?: string;
  bonusRewardLegal?: string;
  bonusRewardLimit?: string;
}

/** A product of a shelf, without price and stock. */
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

/** The values are in a field whose name differs between the services. */
export interface FacetReply {
  facetDisplayName: string;
  isOneClickFilter?: boolean;
  [field: string]: unknown;
}

/** A page of a shelf, a brand shelf or search results. */
export interface ProductListReply {
  pageDisplayName?: string;
  totalNumberOfRecords?: number;
  skuRecords?: ShelfRecord[];
  facets?: FacetReply[];
  quickFilters?: FacetReply[];
}

export interface PageTypesReply {
  pageTypeResult?: PageTypeResult;
  /** The vehicle catalogue's name for `pageTypeResult`. */
  acesPageTypeResult?: PageTypeResult;
  redirectUrl?: string;
  redirectPageType?: string;
}

/** Additional content for a shelf, such as the product finder. */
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
  /**
   * Each column also has the fields `imageColumn1`, `tooltipColumnHeader1` and `tooltipColumnContent1`, with its number
   * from 1 on.
   */
  [column: string]: unknown;
}

/** The price and the availability of a SKU. */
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
    /** A made-to-order product, whose price depends on the chosen options. */
    configurableSku?: boolean;
    corePrice?: number | null;
    brandName?: string;
    categoryId?: string;
    dealsAvailableQty?: number;
    dealConfigurableLabel?: string;
    rebateUrl?: string;
    /** Missing if the stock is unknown, for example for a discontinued part. */
    skuAvailabilityInfo?: { fulfillmentOptions?: SkuFulfillmentOption[] };
  };
}
