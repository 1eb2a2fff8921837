import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnReturn } from '@/navigation/useOnReturn';
import { hasFetchedOtherVehicles } from '../state/vehiclesSlice';
import { fetchVehiclesThunk, readGarageAgain } from '../state/vehicleThunks';

/**
 * Reads the garage while it isn't known, and once more whenever the customer comes back to it: another phone of theirs may
 * have changed it. Apart from the screen, so that coming and going doesn't draw all of it anew.
 */
export function GarageReader() {
  const isFocused = useIsFocused();
  const dispatch = useAppDispatch();
  const hasFetched = useAppSelector(hasFetchedOtherVehicles);
  // Before the screen is drawn: it would seem empty for a moment.
  useLayoutEffect(() => {
    if (isFocused && !hasFetched) void dispatch(fetchVehiclesThunk());
  }, [isFocused, hasFetched, dispatch]);

  useOnReturn(() => void (hasFetched && readGarageAgain()), { fromApps: false });
  return null;
}
