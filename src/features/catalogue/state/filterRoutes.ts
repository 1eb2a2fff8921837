import type { Refinement } from './productRecords';

/** The screens that narrow and sort a list. The list is in the store; these only know its key. */
export type FilterRoutes = {
  FilterModal: { productListKey: string };
  /** All values of one group, from the row above the list. */
  QuickFilterModal: { productListKey: string; refinementType: string };
  /** The same for a group that `FilterModal` has cut short. */
  FilterCategoryScreen: {
    productListKey: string;
    refinementType: string;
    onFilterPress: (filter: Refinement) => void;
  };
};
