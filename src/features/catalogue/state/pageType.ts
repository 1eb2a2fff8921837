/**
 * Page types as literal strings, each equal to its key.
 */
export const PageType = {
  ProductShelf: 'ProductShelf',
  TopNavCategory: 'TopNavCategory',
  CategoryGrouping: 'CategoryGrouping',
  LeafCategory: 'LeafCategory',
  ProductDetails: 'ProductDetails',
} as const;
