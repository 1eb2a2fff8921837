/** A part type or a category that a search has found. */
export interface SearchCategory {
  label: string;
  id: string;
  /** The path of its shelf. */
  refinementUrl: string;
}

export interface CategoryList {
  /** How many there are, on all pages. */
  count: number;
  list: SearchCategory[];
}

/** Where a search for part types leads: to a product page, to a shelf, or to a list of part types. */
export interface SearchResponse {
  searchText: string;
  /** These three are only there together, for a product page. */
  productId: string;
  skuNumber: string;
  seoUrl: string;
  shelfUrl: string;
  products?: CategoryList;
}

/** How the customer came to search, for the reports. */
export interface SearchOrigin {
  searchType?: string;
  productFindingMethod?: string;
  productFindingMethodLocation?: string;
}
