/*
 * Posts a part type search and maps the reply to a SearchResponse. The isAces setting selects the
 * address, the body and the mapper, which have to agree because the two services name their
 * records differently. A landing page in the first reply leads to a second post, and only the
 * second reply is mapped.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { trackServiceCall, trackServiceFailure } from '@/analytics/reporting/serviceCalls';
import { isAces } from '@/core/configuration/isAces';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { postQuery } from '@/core/http/requests';
import { getAcesVehicle } from '@/features/garage/state/getAcesVehicle';
import type { SearchResponse } from '../state/searchRecords';
import { mapSearchPartTypesAcesResponse, mapSearchProductTypesResponse } from './partTypeMappers';
import { getSearchBody, isLandingPage } from './searchBody';
import type { PartTypesReply } from './wire';

interface PartTypeSearch {
  searchText: string;
  /** The page number. */
  offSet?: number;
  keywordSearchVisual?: boolean;
}

async function postSearch({ searchText, offSet = 1, keywordSearchVisual = false }: PartTypeSearch) {
  const url = isAces() ? URLBuilderNew.getSearchPartTypesAcesUrl() : URLBuilderRA.getSearchPartTypes();
  const body = getSearchBody(searchText, offSet);
  // The vehicle catalogue is not sent keywordSearchVisual, and neither service gets it in the
  // repeated search.
  const reply = await postQuery<PartTypesReply>(url, isAces() ? body : { ...body, keywordSearchVisual });
  if (!isLandingPage(reply.redirectUrl)) return reply;
  // For landing pages, the vehicle catalogue rejects the vehicle type.
  const { year, makeId, modelId } = getAcesVehicle();
  // Without the vehicle catalogue this is false, and spreading false adds nothing. Otherwise it
  // must be spread after body, so that { year: 2019, makeId: 59, modelId: 1 } replaces the
  // baseVehicle that also has a vehicleTypeId.
  const vehicle = isAces() && { baseVehicle: { year, makeId, modelId } };
  return postQuery<PartTypesReply>(url, { ...body, ...vehicle, deviceType: 'app' });
}

/** Searches for part types. The response may be a redirect instead. */
export async function generalSearchQueryNew(search: PartTypeSearch): Promise<SearchResponse> {
  trackServiceCall('search_results', 'started');
  try {
    const map = isAces() ? mapSearchPartTypesAcesResponse : mapSearchProductTypesResponse;
    const reply = await postSearch(search);
    // Awaited inside the try, so a failing redirect lookup in the mapper is reported like a failed
    // search.
    const response = await map(search.searchText, reply);
    trackServiceCall('search_part_types', 'successful', reply);
    return response;
  } catch (error) {
    trackServiceFailure('search_part_types', error);
    notifyAboutError(error);
    // Thrown again after reporting, so the caller still has to handle the failure.
    throw error;
  }
}
