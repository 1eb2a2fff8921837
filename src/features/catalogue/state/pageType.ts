/** The kinds of pages that the catalogue's paths lead to. */
export const PageType = {
  ProductShelf: 'ProductShelf',
  TopNavCategory: 'TopNavCategory',
  CategoryGrouping: 'CategoryGrouping',
  LeafCategory: 'LeafCategory',
  ProductDetails: 'ProductDetails',
} as const;
