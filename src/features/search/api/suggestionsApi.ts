/*
 * Loads search suggestions and popular terms through the same request, and returns both in one
 * shape with the unused list empty. Errors are reported here and end as empty lists, so callers
 * need no error handling of their own.
 */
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
/**
 * Shared by all results, and returned as it is after a failure. Callers must not change its
 * arrays, or later results would contain the change.
 */
const none: Suggestions = { suggestions: [], mostPopular: [] };

/**
 * Only the vehicle catalogue gets the vehicle and the store. A reply without suggestions counts as
 * an empty list.
 */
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

/** Loads suggestions for a partly typed text. Never rejects, because they are optional. */
export async function getSearchSuggestions(searchTerm: string): Promise<Suggestions> {
  try {
    // The await has to stay inside the try, or a rejected request would pass by the catch and
    // reach the caller.
    return { ...none, suggestions: await fetchSuggestions(searchTerm) };
  } catch (error) {
    notifyAboutError(error);
    return none;
  }
}

/** Loads the most popular search terms. Never rejects. */
export async function getMostPopularSearch(): Promise<Suggestions> {
  // A failure has already been turned into an empty list by getSearchSuggestions, so it needs no
  // catch here.
  const { suggestions } = await getSearchSuggestions('');
  return { ...none, mostPopular: suggestions };
}
