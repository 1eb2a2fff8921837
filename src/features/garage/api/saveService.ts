import { readDay } from '@/core/days';
import { isRefused, WebserviceFormError } from '@/core/http/serviceErrors';
import type { ServiceHistoryItem } from '../state/serviceRecords';
import { addOrEditService, getVehicleServicesHistory, type ServiceRecord } from './serviceHistoryApi';

const texts = [
  'itemName',
  'action',
  'additionalInfo',
  'brand',
  'partProvider',
  'partNumber',
  'laborProvider',
  'otherItem',
] as const;
const amounts = ['partCost', 'laborCost', 'otherCost'] as const;

/** The same for what was sent and what the back end has made of it. */
const describe = (service: ServiceRecord | ServiceHistoryItem) =>
  JSON.stringify([
    readDay(service.dateCompleted),
    String(service.mileage).replaceAll(',', ''),
    ...texts.map((name) => String(service[name] ?? '').trim()),
    ...amounts.map((name) => Number(service[name] || 0)),
  ]);

/** All services of the year in which this one was done. Fails when they can't be read. */
async function readYear(vehicleId: string, dateCompleted: string): Promise<ServiceHistoryItem[]> {
  const dateRange = readDay(dateCompleted)?.slice(0, 4);
  const services: ServiceHistoryItem[] = [];
  for (let pageNumber = 1; ; pageNumber += 1) {
    // oxlint-disable-next-line no-await-in-loop -- only the page tells whether there is another
    const { data, totalCount } = await getVehicleServicesHistory({ vehicleId, dateRange, pageNumber });
    if (totalCount === null) throw new Error('The service history could not be read.');
    services.push(...data);
    if (data.length === 0 || services.length >= totalCount) return services;
  }
}

/** The ids of the services that say the very same. */
async function findAlike(service: ServiceRecord): Promise<string[]> {
  const services = await readYear(service.vehicleId, service.dateCompleted);
  return services
    .filter((one) => describe(one) === describe(service))
    .map(({ serviceItemId }) => serviceItemId);
}

/** A service as it is now. Undefined where it is no longer in the year in which it was. */
export const readService = async (
  vehicleId: string,
  serviceItemId: string,
  dateCompleted = '',
): Promise<ServiceHistoryItem | undefined> =>
  (await readYear(vehicleId, dateCompleted)).find((service) => service.serviceItemId === serviceItemId);

const mayBeSaved = (error: unknown) => !isRefused(error) && !(error instanceof WebserviceFormError);

/** Corrects a service. Where the answer is lost, the history tells whether that was done. */
export async function editService(service: ServiceRecord): Promise<void> {
  try {
    await addOrEditService(service, true);
  } catch (error) {
    if (!mayBeSaved(error) || !(await findAlike(service)).includes(service.serviceItemId)) throw error;
  }
}

/** Logs one new service, however often that is tried. Where an answer was lost, the history tells whether it is there. */
export function startLogging() {
  let inDoubt: ServiceRecord | undefined;

  return async (service: ServiceRecord): Promise<void> => {
    // The customer may have written something else since.
    const [serviceItemId] = inDoubt ? await findAlike(inDoubt) : [];
    if (serviceItemId) return editService({ ...service, serviceItemId });
    try {
      await addOrEditService(service);
    } catch (error) {
      if (!mayBeSaved(error)) throw error;
      inDoubt = service;
      if ((await findAlike(service)).length === 0) throw error;
    }
  };
}
