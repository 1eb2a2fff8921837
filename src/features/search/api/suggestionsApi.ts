import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { isAces } from '@/core/configuration/isAces';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { defaultRAParams, URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import { getState } from '@/core/store/storeAccess';
import { getAcesVehicle } from '@/features/garage/state/getAcesVehicle';
import { getStoreId } from '@/features/stores/state/storesSlice';
import type { SuggestionsReply } from './wire';

interface Suggestions {
  suggestions: string[];
  mostPopular: string[];
}
const none: Suggestions = { suggestions: [], mostPopular: [] };

async function fetchSuggestions(searchTerm: string): Promise<string[]> {
  const { generalSuggestions = [] } = isAces()
    ? await getRequest<SuggestionsReply>(URLBuilderNew.getACESSearchSuggestionsUrl(), {
        ...defaultRAParams,
        ...getAcesVehicle(),
        storeId: getStoreId(getState()) || undefined,
        searchTerm,
      })
    : await getRequest<SuggestionsReply>(URLBuilderRA.getSearchSuggestionsUrl(), {
        ...defaultRAParams,
        searchTerm,
      });
  return generalSuggestions;
}

/** How a text that is being typed may go on. The search does without it: it never fails. */
export async function getSearchSuggestions(searchTerm: string): Promise<Suggestions> {
  try {
    return { ...none, suggestions: await fetchSuggestions(searchTerm) };
  } catch (error) {
    notifyAboutError(error);
    return none;
  }
}

/** What most customers search for. Never fails. */
export async function getMostPopularSearch(): Promise<Suggestions> {
  const { suggestions } = await getSearchSuggestions('');
  return { ...none, mostPopular: suggestions };
}
