import { screenDescriptors } from './screenDescriptors';
import { createSearchInfo } from './screenInfos';
import { trackScreen } from './trackScreen';

interface Search {
  /** How many results there are. */
  count?: number;
  searchText?: string;
  searchType?: string | null;
  productFindingMethod?: string;
  productFindingMethodLocation?: string;
}

/** The view of a search that has led to part types, or to nothing. */
export const trackSearch = (search: Search) =>
  void trackScreen(screenDescriptors.SEARCH_RESULT, {
    ...createSearchInfo(search.count, search.searchText, search.searchType),
    ...(search.productFindingMethod && {
      pfmLocation: search.productFindingMethodLocation,
      productFindingMethod: search.productFindingMethod,
    }),
  });
