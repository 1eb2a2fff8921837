import { readDay } from '@/core/days';
import { getVehicleServicesHistory, type ServiceRecord } from './serviceHistoryApi';
import type { ServiceHistoryItem } from './serviceMappers';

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

/**
 * The id of a service that was sent without an answer, if it was logged all the same: sent once more, it would stand
 * there twice. Fails when the history can't be read.
 */
export async function findLoggedService(sent: ServiceRecord): Promise<string | undefined> {
  const { vehicleId } = sent;
  const dateRange = readDay(sent.dateCompleted)?.slice(0, 4);
  let seen = 0;
  for (let pageNumber = 1; ; pageNumber += 1) {
    // oxlint-disable-next-line no-await-in-loop -- only the page tells whether there is another
    const { data, totalCount } = await getVehicleServicesHistory({ vehicleId, dateRange, pageNumber });
    if (totalCount === null) throw new Error('The service history could not be read.');
    const logged = data.find((service) => describe(service) === describe(sent));
    seen += data.length;
    if (logged || data.length === 0 || seen >= totalCount) return logged?.serviceItemId;
  }
}
