/** How the customer found a product. */
export const ProductFindingMethod = {
  CategoryDrillDown: 'Category Drill Down',
  MostPopularButton: 'Most popular pill button',
  MostPopularSearch: 'Most Popular Search Terms',
  FeaturedCategories: 'Featured Categories',
  TypeToSearch: 'Type To Search',
  ScanToSearch: 'Scan To Search',
  Circular: 'Circular',
  InternalSearch: 'Internal Search',
  VisualSearch: 'Visual Part Type Search',
  SearchResultsRedirect: 'Search Results Redirect',
  OrderHistoryInteraction: 'Order History Interaction',
  ProductFitmentBanner: 'Product Fitment Banner',
  Certona: 'Certona',
  Affinity: 'Affinity',
  productRecommendation: 'Product Recommendations',
} as const;

/** Where in the app the customer found the product. */
export const ProductFindingMethodLocation = {
  /** The label of the category is appended. */
  MostPopularButton: 'Most Popular Pill - ',
  MostPopularSearch: 'Internal Search - Most Popular',
  HomeFeaturedCategories: 'Home - Featured Categories',
  TypeToSearch: 'Internal Search - Type to Search',
  ScanToSearch: 'Internal Search - Scan to Search',
  InternalSearch: 'Internal Search',
  VisualSearch: 'Visual Part Type Search',
  SearchResultsRedirect: 'Search Results Redirect',
} as const;
