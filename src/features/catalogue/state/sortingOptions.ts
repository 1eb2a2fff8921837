/** The sort orders of a list. The app stores the index, and the back end gets the value. */
export const SORTING_OPTIONS = [
  { value: 'featured', label: 'Featured', valueToDisplay: 'Sort by Featured' },
  { value: 'price-asc', label: 'Price (low to high)', valueToDisplay: 'Sort by Price (low to high)' },
  { value: 'price-desc', label: 'Price (high to low)', valueToDisplay: 'Sort by Price (high to low)' },
  { value: 'recently-added-desc', label: 'Recently Added', valueToDisplay: 'Sort by Recently Added' },
  { value: 'customer-rating-desc', label: 'Customer Rating', valueToDisplay: 'Sort by Customer Rating' },
  { value: 'best-seller-asc', label: 'Best Sellers', valueToDisplay: 'Sort by Best Sellers' },
] as const;
