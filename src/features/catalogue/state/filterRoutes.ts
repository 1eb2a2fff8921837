import type { Refinement } from './productRecords';

/** The filter screens. They get only the key, and read the list from the store. */
export type FilterRoutes = {
  FilterModal: { productListKey: string };
  /** All values of one group, opened by a quick filter. */
  QuickFilterModal: { productListKey: string; refinementType: string };
  /** All values of a group that `FilterModal` shows only in part. */
  FilterCategoryScreen: {
    productListKey: string;
    refinementType: string;
    onFilterPress: (filter: Refinement) => void;
  };
};
