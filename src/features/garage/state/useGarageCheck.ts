import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { tellOfNewVehicle } from './tellOfNewVehicle';
import { fetchVehiclesThunk } from './vehicleThunks';

/** What couldn't be read about a vehicle may be gone with it: another phone may have deleted it. `FollowGarage` then says so. */
export function useGarageCheck(hasFailed: boolean): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (hasFailed) void tellOfNewVehicle(dispatch(fetchVehiclesThunk(false)));
  }, [hasFailed, dispatch]);
}
