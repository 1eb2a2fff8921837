import { getVehicleServicesHistory } from '../../api/serviceHistoryApi';
import type { ServiceHistoryItem } from '../../state/serviceRecords';

export interface ServiceList {
  services: ServiceHistoryItem[];
  nextPage: number;
  isComplete: boolean;
  hasFailed: boolean;
}

export const nothing: ServiceList = { services: [], nextPage: 1, isComplete: false, hasFailed: false };

interface Reading {
  vehicleId: string;
  dateRange: string;
  /** Whether any of these passes the filters. */
  isAnyShown: (services: ServiceHistoryItem[]) => boolean;
  isLatest: () => boolean;
}

/**
 * Adds pages until there is something new to see: a page of which nothing passes the filters would look like the end of the
 * list. Nothing once a newer reading has begun.
 */
export async function readServices(
  from: ServiceList,
  { vehicleId, dateRange, isAnyShown, isLatest }: Reading,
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
    if (isAnyShown(data)) return list;
  }
  return list;
}
