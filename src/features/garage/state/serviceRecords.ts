/*
 * Describes a recorded service and the tasks of a maintenance schedule. The cost, part and
 * provider fields take their types from the back end's reply, so a change there reaches this type
 * as well.
 */
import type { ServiceReply } from '../api/wire';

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

/** The tasks that are due at a mileage. */
export interface MaintenanceActionGroup {
  /**
   * A string, unlike the numbers in `MaintenanceIntervalRange`.
   */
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
