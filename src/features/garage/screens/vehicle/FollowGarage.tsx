import { useEffect } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import type { GarageRoutes } from '@/features/garage/state/garageRoutes';
import { findVehicle, getVehiclesState } from '@/features/garage/state/vehiclesSlice';
import type { VehicleNavigation } from './useVehicleScreen';

function getVehicleId(params: GarageRoutes[keyof GarageRoutes]) {
  if (!params) return undefined;
  if ('vehicleId' in params) return params.vehicleId;
  return 'vehicle' in params ? params.vehicle.vehicleId : undefined;
}

/** Closes what was opened for a vehicle that has been deleted since, in another tab or elsewhere. */
export function FollowGarage({ navigation }: { navigation: VehicleNavigation }) {
  const vehicles = useAppSelector(getVehiclesState);
  useEffect(() => {
    if (!vehicles.hasFetchedOtherVehicles) return;
    const ids = navigation.getState().routes.map(({ params }) => getVehicleId(params));
    if (ids.some((id) => id && !findVehicle({ vehicles }, id))) navigation.popToTop();
  }, [vehicles, navigation]);
  return null;
}
