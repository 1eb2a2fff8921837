import type { FacetReply, ProductListReply } from '@/features/catalogue/api/wire';
import type { VisualCategory } from '@/features/catalogue/state/productRecords';

export interface PartTypesReply {
  redirectUrl?: string;
  searchResults?: {
    totalNumberOfRecords?: number;
    skuRecords?: { partTypeName?: string; documentId?: string; productCanonicalUrl?: string }[];
    /** The vehicle catalogue's name for `skuRecords`. */
    partTypes?: { partGroupName?: string; documentId?: string; productSeoUrl?: string }[];
  };
}

/** The part types of a category page. */
export interface CategoriesReply {
  categoryResults?: {
    popularParts?: { displayName?: string; taxonomyId?: string; canonicalPath?: string }[];
  };
}

/** Sent instead of results if the search has a single possible target. */
export interface SearchRedirect {
  redirectUrl: string;
  redirectPageType?: string;
  /** The number that was searched for, if it belongs to the replaced part. */
  oemPartNumber?: string;
}

export interface ProductSearchReply<Results> extends Partial<SearchRedirect> {
  searchResults?: Results;
}

export type DiscoveryResults = ProductListReply & { partTypeRecords?: VisualCategory[] };

export interface AcesResults {
  totalNumberOfRecords?: number;
  skuRecords?: AcesSkuRecord[];
  facets?: FacetReply[];
  quickFilters?: FacetReply[];
  visualCategories?: VisualCategory[];
}

export interface AcesSkuRecord {
  itemId: string;
  itemDescription?: string;
  partNumber?: string;
  displayNotes?: string[];
  vehicleFitment?: { vehicleFit?: string } | null;
  productImageUrl?: string;
  productDetailsPageUrl?: string;
  crossPartNumber?: string;
  partGroupId?: string;
  recordType?: string;
  brandName?: string;
}

export interface SuggestionsReply {
  generalSuggestions?: string[];
}
