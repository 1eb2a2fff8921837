export interface SearchCategory {
  label: string;
  id: string;
  /** The path of the shelf. */
  refinementUrl: string;
}

export interface CategoryList {
  /** The number of results on all pages. */
  count: number;
  list: SearchCategory[];
}

/** The target of a search for part types: a product page, a shelf or a list of part types. */
export interface SearchResponse {
  searchText: string;
  /** `productId`, `skuNumber` and `seoUrl` are only set for a product page. */
  productId: string;
  skuNumber: string;
  seoUrl: string;
  shelfUrl: string;
  products?: CategoryList;
}

/** How the customer has started the search, for analytics. */
export interface SearchOrigin {
  searchType?: string;
  productFindingMethod?: string;
  productFindingMethodLocation?: string;
}
