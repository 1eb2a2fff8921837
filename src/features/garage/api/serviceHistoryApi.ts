import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { deleteRequest, getRequest, postRequest } from '@/core/http/requests';
import { WebserviceFormError } from '@/core/http/serviceErrors';
import {
  mapGetServiceHistoryResponse,
  mapGetVehicleMaintenanceActions,
  type MaintenanceActionGroup,
  type MaintenanceIntervalRange,
  type ServiceHistoryItem,
} from './serviceMappers';
import type {
  MaintenanceIntervalReply,
  ServiceHistoryReply,
  ServiceItemReply,
  ServiceItemRequest,
} from './wire';

interface ServiceHistoryQuery {
  vehicleId: string;
  /** A label such as "Last 90 Days", a year, or two years as "2015-2019". */
  dateRange?: string;
  serviceType?: string;
  pageNumber?: number;
}

export interface ServiceHistoryPage {
  data: ServiceHistoryItem[];
  /** Over all pages; null when they can't be had. */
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
      data: mapGetServiceHistoryResponse(reply.vehicleServiceHistory),
      totalCount: Number(reply.totalCount),
    };
  } catch {
    return { data: [], totalCount: null };
  }
}

/** What the form knows of a service. */
type ServiceRecord = Omit<ServiceItemRequest, 'mileage' | 'vehicleCurrentMileage' | 'addingEmptyNewItem'> & {
  mileage: string | number;
};

/** Unlike the others it lets its failure reach the form, in words that the customer can read. */
export async function addOrEditService(service: ServiceRecord, isEdit = false): Promise<ServiceItemReply> {
  const mileage = String(service.mileage).replaceAll(',', '');
  const request: ServiceItemRequest = {
    ...service,
    mileage,
    vehicleCurrentMileage: mileage,
    addingEmptyNewItem: String(!isEdit),
  };
  const reply = await postRequest<ServiceItemReply>(URLBuilderNew.addOrEditServiceUrl(), request);
  const { formExceptions = [] } = reply;
  if (formExceptions.length > 0) throw new WebserviceFormError(formExceptions, formExceptions[0]);
  return reply;
}

/** Whatever comes back means that the service is gone. */
export async function removeServiceHistoryItem(vehicleId: string, serviceItemId: string): Promise<unknown> {
  // Without an id the request would reach the address of the whole history.
  if (!vehicleId || !serviceItemId) return undefined;
  try {
    return await deleteRequest(URLBuilderNew.removeServiceHistoryItemUrl(vehicleId, serviceItemId));
  } catch {
    return undefined;
  }
}

export async function getVehicleMaintenanceActions(
  vehicleId: string,
  minMileage?: number,
  maxMileage?: number,
  drivingCondition?: string,
): Promise<MaintenanceActionGroup[]> {
  try {
    const reply = await getRequest<MaintenanceIntervalReply>(URLBuilderNew.getMaintenanceIntervalUrl(), {
      vehicleId,
      minMileage: String(minMileage || 0),
      maxMileage: String(maxMileage || 0),
      drivingCondition,
    });
    return mapGetVehicleMaintenanceActions(reply);
  } catch {
    return [];
  }
}

// The back end has no service yet for what follows, so nothing is asked.

export const getVehicleMaintenanceIntervalRanges = async (
  _vehicleId: string,
): Promise<MaintenanceIntervalRange[]> => [];

export interface VehicleRecall {
  number: string;
}

export const getVehicleRecalls = async (
  _vehicleId: string,
  _startIndex = 0,
  _count = 10,
): Promise<VehicleRecall[]> => [];

export const getVehicleRecallDetails = async (number: string, vehicleId: string) => ({
  errorMessage: `need to be rewritten ${JSON.stringify({ number, vehicleId })}`,
  result: null,
});
