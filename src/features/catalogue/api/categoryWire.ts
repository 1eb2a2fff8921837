/** A category from the product discovery service, which is the older one. */
export interface DiscoveryCategoryReply {
  /** Only subcategories have `level` and `taxonomyId`. */
  level?: string;
  taxonomyId?: string;
  /** Only popular categories have `pageType` and `documentId`. */
  pageType?: string;
  documentId?: string;
  displayName?: string;
  canonicalPath?: string;
  taxonomyPath?: string;
}

export interface NavigationMenusReply {
  categories?: (DiscoveryCategoryReply & {
    popularCategories?: DiscoveryCategoryReply[];
    childCategories?: DiscoveryCategoryReply[];
  })[];
}

/** A category from the vehicle catalogue, which is the newer service. */
export interface AcesCategoryReply {
  pageType?: string;
  categoryIdPath?: string;
  categoryName?: string;
  /** Popular categories have this instead of `categoryName`. */
  displayName?: string;
  canonicalUrl?: string;
  taxonomyPath?: string;
}

export interface BrowseCategoriesReply {
  categoryResults?: (AcesCategoryReply & { childCategories?: AcesCategoryReply[] })[];
  popularParts?: AcesCategoryReply[];
}

export interface TopNavReply {
  contentBlockList?: {
    topNavPageBody?: {
      name?: string;
      shopByPagePopularParts?: { text?: string; link?: string; name?: string }[];
    }[];
  };
}
