import type { MaintenanceActionGroup, ServiceHistoryItem } from '../state/serviceRecords';
import type { MaintenanceIntervalReply, ServiceReply } from './wire';

/** A cost of 0 is none. */
const toCost = (cost?: string) => (Number(cost) === 0 ? undefined : cost);

const upToFirstBlank = (text = '') => text.split(' ', 1)[0]!;

export const mapGetServiceHistoryResponse = (services: readonly ServiceReply[]): ServiceHistoryItem[] =>
  services.map((service) => ({
    serviceItemId: service.id,
    itemName: service.itemName || '',
    action: service.action || 'other',
    dateCompleted: upToFirstBlank(service.dateCompleted),
    mileage: service.mileageCompleted,
    additionalInfo: service.additionalInfo || null,
    laborCost: toCost(service.laborCost),
    laborProvider: service.laborProvider,
    otherItem: service.otherItem,
    otherCost: toCost(service.otherCost),
    brand: service.brand,
    partCost: toCost(service.partCost),
    partNumber: service.partNumber,
    partProvider: service.partProvider,
  }));

export const mapGetVehicleMaintenanceActions = ({
  atgResponse,
}: MaintenanceIntervalReply): MaintenanceActionGroup[] =>
  atgResponse.map(({ name, maintenanceItem }) => ({
    distance: upToFirstBlank(name),
    maintenanceItems: maintenanceItem.flatMap(({ key, value }) =>
      value.map((label) => ({ action: key, label })),
    ),
  }));
