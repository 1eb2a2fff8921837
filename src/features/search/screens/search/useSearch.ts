import { logAppsFlyerEvent } from '@/analytics/consent/appsFlyer';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getIsSearchProductsApi } from '@/core/configuration/globalConfig';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { resetFilters } from '@/features/catalogue/state/reloadProductList';
import { openInTab } from '@/navigation/openInTab';
import { generalSearchQueryNew } from '../../api/partTypeSearch';
import type { SearchOrigin } from '../../state/searchRecords';
import { sendLinkFromSearchResponse } from '../../state/searchRouting';
import type { SearchScreenProps } from './SearchScreen';

/**
 * Searches for products or for part types, depending on the configuration. The results open in the tab below this
 * screen.
 */
export function useSearch({ navigation, route }: SearchScreenProps) {
  const { currentTab = 'ShopTab' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { addMonetateEvent } = useTrackMonetateEvent();
  const [runOne, isSearching] = useOneAtATime();

  function searchProducts(term: string, origin: SearchOrigin) {
    // The same results may already be open, with filters or another order.
    void dispatch(resetFilters(term, (event) => addMonetateEvent(event, true)));
    openInTab('ProductSearchResults', { title: term, searchTerm: term, ...origin }, currentTab);
    void logAppsFlyerEvent('af_search', { af_search_string: term });
  }

  async function searchPartTypes(searchText: string, analyticsData: SearchOrigin) {
    const response = await generalSearchQueryNew({ searchText });
    const isStillWaiting = () => navigation.isFocused();
    await sendLinkFromSearchResponse({ response, currentTab, analyticsData, isStillWaiting });
  }

  const search = (term: string, origin: SearchOrigin = {}) =>
    runOne(async () => {
      try {
        if (getIsSearchProductsApi(getState())) searchProducts(term, origin);
        else await searchPartTypes(term, origin);
      } catch {
        if (navigation.isFocused())
          void awaitAlert('Kestrova', 'Oops, something went wrong. Please try again.');
      }
    });

  return { isSearching, search };
}
