import { getState } from '@/core/store/storeAccess';
import {
  chooseVehicle,
  getLastChoice,
  keepVehicle,
  shopWithoutVehicle,
} from '@/features/garage/state/chooseVehicle';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';

/**
 * Notes which vehicle the customer shops for. The back end chooses a new one by itself, so whoever calls it off gets the
 * noted one back, or what they have chosen since.
 */
export function noteVehicle(): () => void {
  const before = { vehicle: getDefaultVehicle(getState()), choice: getLastChoice() };
  return function giveBack() {
    const choice = getLastChoice();
    const { vehicle } = choice && choice !== before.choice ? choice : before;
    const isShown = getDefaultVehicle(getState())?.vehicleId === vehicle?.vehicleId;
    if (isShown) void keepVehicle(vehicle);
    else void (vehicle ? chooseVehicle(vehicle) : shopWithoutVehicle());
  };
}
