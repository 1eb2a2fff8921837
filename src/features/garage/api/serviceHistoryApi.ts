import { parseDay } from '@/core/days';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { required } from '@/core/http/required';
import { retryOnce } from '@/core/http/retryOnce';
import { deleteRequest, getRequest, postRequest } from '@/core/http/requests';
import { getErrorStatus, isRejection, WebserviceFormError } from '@/core/http/serviceErrors';
import { withTimeout } from '@/core/withTimeout';
import type {
  MaintenanceActionGroup,
  MaintenanceIntervalRange,
  ServiceHistoryItem,
} from '../state/serviceRecords';
import { mapGetServiceHistoryResponse, mapGetVehicleMaintenanceActions } from './serviceMappers';
import type {
  MaintenanceIntervalReply,
  ServiceHistoryReply,
  ServiceItemReply,
  ServiceItemRequest,
} from './wire';

interface ServiceHistoryQuery {
  vehicleId: string;
  /** A label such as "Last 90 Days", a year, or several years such as "2015-2019". */
  dateRange?: string;
  serviceType?: string;
  pageNumber?: number;
}

export interface ServiceHistoryPage {
  data: ServiceHistoryItem[];
  /** Of all pages. Null after a failure. */
  totalCount: number | null;
}

export async function getVehicleServicesHistory({
  vehicleId,
  dateRange = 'Last 90 Days',
  serviceType,
  pageNumber = 1,
}: ServiceHistoryQuery): Promise<ServiceHistoryPage> {
  try {
    const url = URLBuilderNew.getVehicleServicesHistoryUrl(vehicleId);
    const reply = await getRequest<ServiceHistoryReply>(url, { dateRange, pageNumber, serviceType });
    return {
      // Without any services, the list may be missing. A missing count means a failure.
      data: mapGetServiceHistoryResponse(reply.vehicleServiceHistory ?? []),
      totalCount: required(reply.totalCount, 'count'),
    };
  } catch {
    return { data: [], totalCount: null };
  }
}

export type ServiceRecord = Omit<ServiceItemRequest, 'vehicleCurrentMileage' | 'addingEmptyNewItem'>;

/** True if the history has a service with this name and day. */
async function isLogged({ vehicleId, itemName, dateCompleted }: ServiceRecord): Promise<boolean> {
  const day = parseDay(dateCompleted);
  const { data } = await getVehicleServicesHistory({ vehicleId, dateRange: day?.slice(0, 4) });
  return data.some(
    (service) => service.itemName === itemName.trim() && parseDay(service.dateCompleted) === day,
  );
}

/** Rejects with a message that the form can show. */
export async function addOrEditService(service: ServiceRecord, isEdit = false): Promise<ServiceItemReply> {
  const mileage = service.mileage.replaceAll(',', '');
  const request: ServiceItemRequest = {
    ...service,
    mileage,
    vehicleCurrentMileage: mileage,
    addingEmptyNewItem: String(!isEdit),
  };
  const reply = await withTimeout(
    postRequest<ServiceItemReply>(URLBuilderNew.addOrEditServiceUrl(), request),
  ).catch(async (error: unknown): Promise<ServiceItemReply> => {
    // The reply alone may have been lost. A second try by the customer would then log the service twice.
    if (isEdit || isRejection(error) || !(await isLogged(service))) throw error;
    return {};
  });
  // An empty reply doesn't tell whether the service was saved.
  if (!reply) throw new Error('The reply about the service is empty.');
  const { formExceptions = [] } = reply;
  if (formExceptions.length > 0) throw new WebserviceFormError(formExceptions, formExceptions[0]);
  return reply;
}

/** Undefined after a failure. Any reply means that the service is deleted, and so does a 404. */
export async function removeServiceHistoryItem(vehicleId: string, serviceItemId: string): Promise<unknown> {
  // Without an id the URL would be the one of the whole history.
  if (!vehicleId || !serviceItemId) return undefined;
  try {
    const url = URLBuilderNew.removeServiceHistoryItemUrl(vehicleId, serviceItemId);
    return await retryOnce(() => withTimeout(deleteRequest(url)));
  } catch (error) {
    return getErrorStatus(error) === 404 ? {} : undefined;
  }
}

/** Loads what is due between two mileages. Rejects after a failure. */
export async function getVehicleMaintenanceActions(
  vehicleId: string,
  minMileage: number,
  maxMileage: number,
  drivingCondition: string,
): Promise<MaintenanceActionGroup[]> {
  const reply = await getRequest<MaintenanceIntervalReply>(URLBuilderNew.getMaintenanceIntervalUrl(), {
    vehicleId,
    minMileage: String(minMileage),
    maxMileage: String(maxMileage),
    drivingCondition,
  });
  return mapGetVehicleMaintenanceActions(reply);
}

const RANGE = 15_000;
const RANGE_COUNT = 6;

/** The ranges are computed here, because no service offers them. The first one contains the current mileage. */
export function getVehicleMaintenanceIntervalRanges(currentMileage: string): MaintenanceIntervalRange[] {
  const mileage = Number(currentMileage.replaceAll(',', '')) || 0;
  const start = mileage - (mileage % RANGE);
  return Array.from({ length: RANGE_COUNT }, (_, index) => ({
    from: start + index * RANGE,
    to: start + (index + 1) * RANGE,
  }));
}
