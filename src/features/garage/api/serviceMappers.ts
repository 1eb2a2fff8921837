import type { MaintenanceActionGroup, ServiceHistoryItem } from '../state/serviceRecords';
import type { MaintenanceIntervalReply, ServiceReply } from './wire';

/** A cost of 0 means that none was entered. */
const toCost = (cost?: string) => (Number(cost) === 0 ? undefined : cost);

const getFirstWord = (text = '') => text.split(' ', 1)[0]!;

export const mapGetServiceHistoryResponse = (services: readonly ServiceReply[]): ServiceHistoryItem[] =>
  services.map((service) => ({
    serviceItemId: service.id,
    itemName: service.itemName || '',
    action: service.action || 'other',
    dateCompleted: getFirstWord(service.dateCompleted),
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
    distance: getFirstWord(name),
    maintenanceItems: maintenanceItem.flatMap(({ key, value }) =>
      value.map((label) => ({ action: key, label })),
    ),
  }));
