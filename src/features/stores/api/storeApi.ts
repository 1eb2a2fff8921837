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

interface LocatorRefusal {
  meta?: { errors?: { message: string }[] };
}

/** The request itself stays out of it: its address holds the key. */
function describe(error: unknown) {
  const { message } = error as Error;
  const status = getErrorStatus(error);
  return status ? `${message} (${status})` : message;
}

/** Finds stores around a place: what the customer typed, or a latitude and a longitude joined by a comma. */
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
    notifyAboutError(`fetchStores error: ${describe(error)}`);
    const refusal = getErrorBody<LocatorRefusal>(error)?.meta?.errors?.[0];
    throw refusal ? new Error(refusal.message, { cause: error }) : error;
  }
}

interface SisterStoresRequest {
  storeNumber: string;
  /** In miles. */
  range?: number;
  skuId: string;
}

/** The stores around one that have the item. Rejects when they can't be asked, as that isn't "none has it". */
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

/** Resolves with the empty text when the store is now the customer's. */
export const setPreferredStore = ({ storeId }: { storeId: string }) =>
  postRequest<unknown>(URLBuilderNew.getStoreSetUrl(), { storeNumber: storeId });

export const getStoreDetails = (storeNumber: string) =>
  getRequest<{ storeDetails?: StoreDetails }>(URLBuilderNew.getStoreDetailsUrl(storeNumber));
