import { useEffect } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { showAlert } from '@/platform/alert';
import type { GarageRoutes } from '../../state/garageRoutes';
import { findVehicle, getVehiclesState } from '../../state/vehiclesSlice';
import type { VehicleNavigation } from './useVehicleScreen';

function getVehicleId(params: GarageRoutes[keyof GarageRoutes]) {
  if (!params) return undefined;
  if ('vehicleId' in params) return params.vehicleId;
  if ('vehicle' in params) return params.vehicle.vehicleId;
  return 'defaultVehicle' in params ? params.defaultVehicle.vehicleId : undefined;
}

/** Closes the open pages of a vehicle when it is deleted, in another tab or on another phone. */
export function DeletedVehicleGuard({ navigation }: { navigation: VehicleNavigation }) {
  const vehicles = useAppSelector(getVehiclesState);
  useEffect(() => {
    if (!vehicles.hasFetchedOtherVehicles) return;
    const ids = navigation.getState().routes.map(({ params }) => getVehicleId(params));
    if (!ids.some((id) => id && !findVehicle({ vehicles }, id))) return;
    // A customer in another tab has just deleted the vehicle there.
    if (navigation.getParent()?.isFocused())
      showAlert('Kestrova', 'This vehicle is no longer in your garage.');
    navigation.popToTop();
  }, [vehicles, navigation]);
  return null;
}
