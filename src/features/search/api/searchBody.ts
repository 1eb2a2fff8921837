import { isAces } from '@/core/configuration/isAces';
import { RECORDS_PER_PAGE_SEARCH } from '@/core/constants';
import { defaultRAParams } from '@/core/endpoints/urlBuilderRA';
import { getState } from '@/core/store/storeAccess';
import { getAcesVehicle } from '@/features/garage/state/getAcesVehicle';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';

/** The parameters that all searches have, in the format of the current service. */
export function getSearchBody(searchText: string, pageNumber: number) {
  const state = getState();
  const vehicle = getDefaultVehicle(state);
  const storeId = getStoreId(state);
  const body = { ...defaultRAParams, pageNumber, recordsPerPage: RECORDS_PER_PAGE_SEARCH, searchText };
  if (!isAces())
    return { ...body, vehicleId: vehicle?.catalogVehicleId || undefined, storeId: storeId || undefined };
  return {
    ...body,
    preview: false,
    storeId: Number(storeId) || undefined,
    baseVehicle: getAcesVehicle(),
  };
}

/**
 * Some search terms have a landing page on the web site. The app then sends the search again, to get the parts of that
 * page.
 */
export const isLandingPage = (url?: string) => /^\/(lp)/.test(url ?? '');
