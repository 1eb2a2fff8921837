import type { GarageVehicle } from '../../state/vehicleRecords';

/**
 * The menu compares the chosen option with this very text to find the action.
 */
export const SET_AS_DEFAULT = 'Set as Default Vehicle';
export const DELETE_VEHICLE = 'Delete Vehicle';

export interface VehicleMenuContext {
  vehicle: GarageVehicle;
  isLoggedIn: boolean;
  isDefaultVehicle: boolean;
  /** Set in the change-vehicle sheet, which can't open the vehicle's details. */
  vehicleChangeSheetMode?: boolean;
}

export function getMenuSettings({
  vehicle,
  isLoggedIn,
  isDefaultVehicle,
  vehicleChangeSheetMode = false,
}: VehicleMenuContext) {
  const details = vehicle.maintenance.mileageRate ? 'Edit Vehicle Details' : 'Add Vehicle Details';
  // Deleting and cancelling have to stay last, in this order, because their indexes are counted
  // from the end. With four options they are 2 and 3; with only these two, 0 and 1.
  const menuOptions = [
    ...(isDefaultVehicle ? [] : [SET_AS_DEFAULT]),
    ...(isLoggedIn && !vehicleChangeSheetMode ? [details] : []),
    DELETE_VEHICLE,
    'Cancel',
  ];
  return {
    title: vehicle.aliasName || vehicle.displayName,
    menuOptions,
    removeIndex: menuOptions.length - 2,
    cancelIndex: menuOptions.length - 1,
  };
}
