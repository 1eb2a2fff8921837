import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { ensureGlobalConfig } from '@/core/configuration/refreshGlobalConfig';
import { SEARCH_STORE_VERSION } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getExternalUrl, getRequest, postQuery, postRequest } from '@/core/http/requests';
import { getErrorBody, getErrorStatus } from '@/core/http/serviceErrors';
import { dispatch, getState } from '@/core/store/storeAccess';
import type { StoreRecord } from '../state/storeRecords';
import { mapFetchSisterStores, mapFetchStoresResponse } from './storeMappers';
import type { GeosearchResponse, SisterStore, StoreDetails } from './wire';

/** In miles. */
const SEARCH_RADIUS = 150;
const SISTER_STORES_RANGE = 152;

interface LocatorErrorBody {
  meta?: { errors?: { message: string }[] };
}

/** Reports only the message and the status: the URL of the request contains the API key. */
function describeError(error: unknown) {
  const { message } = error as Error;
  const status = getErrorStatus(error);
  return status ? `${message} (${status})` : message;
}

/**
 * Finds stores near a place. `location` is a typed text, or latitude and longitude with a comma between them. Rejects
 * with the locator's message if there is one. The `cause` of that error is the failed request.
 */
export async function fetchStoresBySearchText(
  location: string,
  radius = SEARCH_RADIUS,
): Promise<StoreRecord[]> {
  await dispatch(ensureGlobalConfig());
  const { yextUrl, yextAPIKey } = getState().globalConfig;
  if (!yextUrl || !yextAPIKey) throw new Error('Yext config missing');
  try {
    const query = { api_key: yextAPIKey, v: SEARCH_STORE_VERSION, radius, location };
    const url = `${yextUrl}me${URLBuilderNew.geoSearchUrl}`;
    const { response } = await getExternalUrl<{ response?: GeosearchResponse }>(url, query);
    if (!response) throw new Error('The store locator has sent no response.');
    return mapFetchStoresResponse(response);
  } catch (error) {
    notifyAboutError(`fetchStores error: ${describeError(error)}`);
    const locatorError = getErrorBody<LocatorErrorBody>(error)?.meta?.errors?.[0];
    throw locatorError ? new Error(locatorError.message, { cause: error }) : error;
  }
}

interface SisterStoresRequest {
  storeNumber: string;
  /** In miles. */
  range?: number;
  skuId: string;
}

/** Loads the nearby stores that have the item in stock. Rejects after a failure, so that it isn't taken for "none". */
export async function fetchSisterStores({
  storeNumber,
  range,
  skuId,
}: SisterStoresRequest): Promise<StoreRecord[]> {
  const request = { storeNumber, range: range || SISTER_STORES_RANGE, skuId };
  const url = URLBuilderNew.getSisterStoresUrl();
  const { sisterStores = [] } = await postQuery<{ sisterStores?: SisterStore[] }>(url, request);
  return mapFetchSisterStores(sisterStores);
}

/** Resolves to an empty text after a success. */
export const setPreferredStore = ({ storeId }: { storeId: string }) =>
  postRequest<unknown>(URLBuilderNew.getStoreSetUrl(), { storeNumber: storeId });

export const getStoreDetails = (storeNumber: string) =>
  getRequest<{ storeDetails?: StoreDetails }>(URLBuilderNew.getStoreDetailsUrl(storeNumber));
