/*
 * Counts the refinements that are selected; an empty list gives 0.
 */
import type { Refinement } from '../../state/productRecords';

export const getFiltersSelectedCount = (filters: readonly Refinement[]): number =>
  filters.filter(({ selected }) => selected).length;
