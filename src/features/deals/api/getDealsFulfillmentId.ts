/*
 * Asks the back end how a deal can be fulfilled for the current store and default vehicle, and
 * picks one type from the reply. A failed request is reported and gives the same null as a deal
 * without an available option, so callers can't tell the two apart.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { getDealsFulfillment } from '@/core/endpoints/dealUrls';
import { getRequest } from '@/core/http/requests';
import { getState } from '@/core/store/storeAccess';
import { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';

interface FulfillmentReply {
  dealfulfillmentOptions: Record<string, { available: boolean; fulfillmentTypeId: number } | undefined>;
}

/** The fulfillment type for a deal: pickup if possible, else delivery. Null if neither is available. */
export async function getDealsFulfillmentId(deal: {
  skuId: string;
  dealsId: string;
}): Promise<number | null> {
  const state = getState();
  const vehicleId = getDefaultVehicle(state)?.catalogVehicleId ?? '';
  try {
    const { dealfulfillmentOptions: options } = await getRequest<FulfillmentReply>(
      getDealsFulfillment({ ...deal, vehicleId, storeId: getStoreId(state) }),
    );
    const { STOREORDER, ONLINEORDER } = FulfillmentMethod;
    // The order of this array is the preference, as find stops at the first match: if both are
    // available, STOREORDER wins. An option that the reply leaves out is undefined and gets
    // skipped.
    const availableOption = [options[STOREORDER], options[ONLINEORDER]].find(
      (option) => option?.available === true,
    );
    return availableOption?.fulfillmentTypeId ?? null;
  } catch (error) {
    notifyAboutError('error while fetching fulfillment deals ', { message: (error as Error).message });
    return null;
  }
}
