import type { MaintenanceIntervalReply, ServiceReply } from './wire';

/** One service of a vehicle's history. */
export interface ServiceHistoryItem extends Pick<
  ServiceReply,
  | 'laborCost'
  | 'laborProvider'
  | 'otherItem'
  | 'otherCost'
  | 'brand'
  | 'partCost'
  | 'partNumber'
  | 'partProvider'
> {
  serviceItemId: string;
  itemName: string;
  action: string;
  /** "MM/DD/YYYY" */
  dateCompleted: string;
  mileage: string;
  additionalInfo: string | null;
}

/** What is to be done when the odometer shows the distance. */
export interface MaintenanceActionGroup {
  distance: string;
  maintenanceItems: MaintenanceAction[];
}

export interface MaintenanceAction {
  action: string;
  label: string;
}

/** In miles. */
export interface MaintenanceIntervalRange {
  from: number;
  to: number;
}

const upToFirstBlank = (text = '') => text.split(' ', 1)[0]!;

export const mapGetServiceHistoryResponse = (services: readonly ServiceReply[]): ServiceHistoryItem[] =>
  services.map((service) => ({
    serviceItemId: service.id,
    itemName: service.itemName || '',
    action: service.action || 'other',
    dateCompleted: upToFirstBlank(service.dateCompleted),
    mileage: service.mileageCompleted,
    additionalInfo: service.additionalInfo || null,
    laborCost: service.laborCost,
    laborProvider: service.laborProvider,
    otherItem: service.otherItem,
    otherCost: service.otherCost,
    brand: service.brand,
    partCost: service.partCost,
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
