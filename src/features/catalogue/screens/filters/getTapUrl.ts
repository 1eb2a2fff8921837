import { removeFilterFromRefinementUrl } from '../../api/refinementUrl';
import type { Refinement } from '../../state/productRecords';

/** The list as it is after a tap on the value. The address of a selected one may still hold it. */
export const getTapUrl = ({ selected, refinementUrl, filterId }: Refinement): string =>
  selected ? removeFilterFromRefinementUrl(refinementUrl, filterId) : refinementUrl;
