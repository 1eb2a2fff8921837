import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { SCREENS } from '@/analytics/screens/screens';
import type { AppThunk } from '@/core/store/store';
import { loadProductList, type ProductListLoad } from '@/features/catalogue/state/loadProductList';
import type { ListLoad } from '@/features/catalogue/state/productListSlice';
import type { ProductListResults } from '@/features/catalogue/state/productRecords';
import { fetchSearchItems } from '../api/productSearch';
import type { Destination } from './openFound';
import { handleSearchRedirect } from './searchRouting';

/** The address of all that a search has found: the term itself isn't part of it. */
export const ALL_RESULTS = 'searchresults';

interface SearchLoad extends ProductListLoad {
  searchTerm: string;
  /** The screen with the results, which goes when the search can only mean one page. */
  navigation?: Destination['replaceRoute'];
}

async function search(
  load: ListLoad,
  { searchTerm, route, navigation }: SearchLoad,
): Promise<ProductListResults | undefined> {
  const found = await fetchSearchItems({ ...load, searchTerm, fetchSkuDetails: load.pageNumber > 1 });
  if ('searchResults' in found) return found.searchResults;
  await handleSearchRedirect({
    redirectUrl: found.redirectUrl,
    crossReference: found.oemPartNumber,
    searchText: searchTerm,
    searchType: route?.params?.searchType,
    replaceRoute: navigation,
  });
  return undefined;
}

/** Loads a page of what a search finds into the list of its term. */
export const fetchSearchProducts = (given: SearchLoad): AppThunk<Promise<void>> =>
  loadProductList(
    {
      productListKey: given.searchTerm,
      plainUrl: ALL_RESULTS,
      searchScreen: SCREENS.SEARCH_PRODUCTS_RESULT,
      readPage: (load) =>
        search(load, given).catch((error: unknown) => {
          notifyAboutError(error);
          return null;
        }),
    },
    given,
  );
