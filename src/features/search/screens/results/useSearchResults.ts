import { useState } from 'react';
import { ProductFindingMethod, ProductFindingMethodLocation } from '@/analytics/payloads/productFinding';
import { useInfiniteFetch } from '@/components/kv-mobile-components/hooks/useInfiniteFetch';
import { RECORDS_PER_PAGE_SEARCH } from '@/core/constants';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useLoadForShopping } from '@/core/shopping/useLoadForShopping';
import { getState } from '@/core/store/storeAccess';
import { generalSearchQueryNew } from '../../api/partTypeSearch';
import type { CategoryList } from '../../state/searchRecords';
import { sendLinkFromSearchResponse } from '../../state/searchRouting';
import type { SearchResultsProps } from './SearchResults';

const analyticsData = {
  productFindingMethod: ProductFindingMethod.SearchResultsRedirect,
  productFindingMethodLocation: ProductFindingMethodLocation.SearchResultsRedirect,
};

interface Page extends CategoryList {
  /** The number of the load that the page belongs to. The first one is 0, for the route's own data. */
  load: number;
}

/** Starts with the part types from the route, and searches again when the vehicle changes. */
export function useSearchResults({ navigation, route }: SearchResultsProps) {
  const { title, categories, searchResultCount = 0, keywordSearchVisual } = route.params;
  const [openedFor] = useState(() => getShoppingKey(getState()));
  const [load, setLoad] = useState(0);
  const reload = useLoadForShopping(
    async () => setLoad((last) => last + 1),
    keywordSearchVisual ? undefined : openedFor,
  );

  async function readPage({ offSet = 1 } = {}): Promise<Page> {
    const response = await generalSearchQueryNew({ searchText: title, keywordSearchVisual, offSet });
    const { seoUrl, shelfUrl, products } = response;
    // For "View All", the part types count and not the redirect, such as the one to a brand's shelf.
    const isAnswered = keywordSearchVisual && !!products?.list.length;
    if (isAnswered || (!seoUrl && !shelfUrl)) return { ...(products ?? { count: 0, list: [] }), load };
    await sendLinkFromSearchResponse({ response, analyticsData, replaceRoute: navigation });
    return { count: 0, list: [], load };
  }

  const { data, loading, fetchingPagedData, error, fetchNextPagedData } = useInfiniteFetch({
    queryFn: readPage,
    watch: [load],
    enabled: load > 0,
    initialData: keywordSearchVisual
      ? undefined
      : { count: searchResultCount, list: categories ?? [], load: 0 },
  });
  const loadedCategories = data.flatMap(({ list }) => list);
  const count = data.at(-1)?.count ?? 0;
  const isUpToDate = data[0]?.load === load;

  return {
    categories: loadedCategories,
    count,
    isLoading: loading || (!isUpToDate && !error),
    isLoadingMore: fetchingPagedData,
    hasFailed: !!error && !isUpToDate,
    hasMoreFailed: !!error && isUpToDate,
    reload,
    loadMore: () => {
      if (loading || fetchingPagedData || loadedCategories.length >= count) return;
      void fetchNextPagedData({ offSet: Math.round(loadedCategories.length / RECORDS_PER_PAGE_SEARCH) + 1 });
    },
  };
}
