import { type ComponentProps, useEffect } from 'react';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { useAppDispatch } from '@/core/store/hooks';
import { tellOfNewVehicle } from '../state/tellOfNewVehicle';
import { fetchVehiclesThunk } from '../state/vehicleThunks';

/**
 * Says that something about a vehicle couldn't be read. It may be gone with the vehicle, which another phone has deleted:
 * once the garage is read again, `FollowGarage` says so.
 */
export function VehicleFailure(props: Pick<ComponentProps<typeof ListFailure>, 'onRetry' | 'style'>) {
  const dispatch = useAppDispatch();
  useEffect(() => void tellOfNewVehicle(dispatch(fetchVehiclesThunk(false))), [dispatch]);
  return <ListFailure isInset {...props} />;
}
