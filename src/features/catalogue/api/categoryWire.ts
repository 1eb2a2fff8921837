/** A category in the words of product discovery. */
export interface DiscoveryCategoryReply {
  /** Only what stands below a category has these two. */
  level?: string;
  taxonomyId?: string;
  /** Only popular ones have these two. */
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

/** A category in the words of the vehicle catalogue. */
export interface AcesCategoryReply {
  pageType?: string;
  categoryIdPath?: string;
  categoryName?: string;
  /** In place of `categoryName` on popular ones. */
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
