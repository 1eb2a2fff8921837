import { getVehicleServicesHistory } from '../../api/serviceHistoryApi';
import type { ServiceHistoryItem } from '../../state/serviceRecords';

export interface ServiceList {
  services: ServiceHistoryItem[];
  nextPage: number;
  isComplete: boolean;
  hasFailed: boolean;
}

export const emptyServiceList: ServiceList = {
  services: [],
  nextPage: 1,
  isComplete: false,
  hasFailed: false,
};

interface ServiceQuery {
  vehicleId: string;
  dateRange: string;
  /** True if any of the services passes the filters. */
  hasMatch: (services: ServiceHistoryItem[]) => boolean;
  isLatest: () => boolean;
}

/**
 * Loads pages until a service passes the filters: a page without any would look like the end of the list. Undefined if
 * a newer call has started.
 */
export async function readServices(
  from: ServiceList,
  { vehicleId, dateRange, hasMatch, isLatest }: ServiceQuery,
): Promise<ServiceList | undefined> {
  let list = { ...from, hasFailed: false };
  while (!list.isComplete) {
    const { nextPage } = list;
    const { data, totalCount } = await getVehicleServicesHistory({
      vehicleId,
      dateRange,
      pageNumber: nextPage,
    });
    if (!isLatest()) return undefined;
    if (totalCount === null) return { ...list, hasFailed: true };
    const services = [...list.services, ...data];
    const isComplete = data.length === 0 || services.length >= totalCount;
    list = { services, nextPage: nextPage + 1, isComplete, hasFailed: false };
    if (hasMatch(data)) return list;
  }
  return list;
}
