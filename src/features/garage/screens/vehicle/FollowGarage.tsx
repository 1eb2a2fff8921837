import { useEffect } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { showAlert } from '@/platform/alert';
import { NOT_IN_GARAGE } from '../../state/chooseVehicle';
import type { GarageRoutes } from '../../state/garageRoutes';
import { findVehicle, getVehiclesState } from '../../state/vehiclesSlice';
import type { VehicleNavigation } from './useVehicleScreen';

function getVehicleId(params: GarageRoutes[keyof GarageRoutes]) {
  if (!params) return undefined;
  if ('vehicleId' in params) return params.vehicleId;
  if ('vehicle' in params) return params.vehicle.vehicleId;
  return 'defaultVehicle' in params ? params.defaultVehicle.vehicleId : undefined;
}

/** Closes what was opened for a vehicle that has been deleted since, in another tab or elsewhere. */
export function FollowGarage({ navigation }: { navigation: VehicleNavigation }) {
  const vehicles = useAppSelector(getVehiclesState);
  useEffect(() => {
    if (!vehicles.hasFetchedOtherVehicles) return;
    const ids = navigation.getState().routes.map(({ params }) => getVehicleId(params));
    if (!ids.some((id) => id && !findVehicle({ vehicles }, id))) return;
    // Whoever has deleted it here did so elsewhere in the app.
    if (navigation.getParent()?.isFocused()) showAlert('Kestrova', NOT_IN_GARAGE);
    navigation.popToTop();
  }, [vehicles, navigation]);
  return null;
}
