import { screenDescriptors } from './screenDescriptors';
import { createSearchInfo } from './screenInfos';
import { trackScreen } from './trackScreen';

interface Search {
  /** The number of results. */
  count?: number;
  searchText?: string;
  searchType?: string | null;
  productFindingMethod?: string;
  productFindingMethodLocation?: string;
}

/** Reports the view of a search that has found part types or nothing. */
export const trackSearch = (search: Search) =>
  void trackScreen(screenDescriptors.SEARCH_RESULT, {
    ...createSearchInfo(search.count, search.searchText, search.searchType),
    ...(search.productFindingMethod && {
      pfmLocation: search.productFindingMethodLocation,
      productFindingMethod: search.productFindingMethod,
    }),
  });
