import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { SCREENS } from '@/analytics/screens/screens';
import type { AppThunk } from '@/core/store/store';
import { loadProductList, type ProductListLoad } from '@/features/catalogue/state/loadProductList';
import type { ListLoad } from '@/features/catalogue/state/productListSlice';
import type { ProductListResults } from '@/features/catalogue/state/productRecords';
import { fetchSearchItems } from '../api/productSearch';
import type { Destination } from './openSearchResult';
import { handleSearchRedirect } from './searchRouting';

/** The refinement URL of all results. It doesn't contain the search term. */
export const ALL_RESULTS = 'searchresults';

interface SearchLoad extends ProductListLoad {
  searchTerm: string;
  /** The results screen. It is replaced if the search redirects to a page. */
  navigation?: Destination['replaceRoute'];
}

async function search(
  load: ListLoad,
  { searchTerm, route, navigation }: SearchLoad,
): Promise<ProductListResults | undefined> {
  const reply = await fetchSearchItems({ ...load, searchTerm, fetchSkuDetails: load.pageNumber > 1 });
  if ('searchResults' in reply) return reply.searchResults;
  await handleSearchRedirect({
    redirectUrl: reply.redirectUrl,
    crossReference: reply.oemPartNumber,
    searchText: searchTerm,
    searchType: route?.params?.searchType,
    replaceRoute: navigation,
  });
  return undefined;
}

/** Loads a page of search results into the list of the search term. */
export const fetchSearchProducts = (searchLoad: SearchLoad): AppThunk<Promise<void>> =>
  loadProductList(
    {
      productListKey: searchLoad.searchTerm,
      plainUrl: ALL_RESULTS,
      searchScreen: SCREENS.SEARCH_PRODUCTS_RESULT,
      readPage: (load) =>
        search(load, searchLoad).catch((error: unknown) => {
          notifyAboutError(error);
          return null;
        }),
    },
    searchLoad,
  );
