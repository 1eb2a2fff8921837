import { isAces } from '@/core/configuration/isAces';
import { RECORDS_PER_PAGE_SEARCH } from '@/core/constants';
import { defaultRAParams } from '@/core/endpoints/urlBuilderRA';
import { getState } from '@/core/store/storeAccess';
import { getAcesVehicle } from '@/features/garage/state/getAcesVehicle';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';

/** What every search asks for, in the words of the service that answers. */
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

/** Words that have a page of their own on the web site. The app asks once more, for the parts that the page is about. */
export const isLandingPage = (url?: string) => /^\/(lp)/.test(url ?? '');
