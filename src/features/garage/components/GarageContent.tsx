import type { ReactNode } from 'react';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { LOADING_TAGS } from '@/core/constants';
import { useAppDispatch, useAppSelector, useIsLoading } from '@/core/store/hooks';
import { getVehiclesState } from '../state/vehiclesSlice';
import { fetchVehiclesThunk } from '../state/vehicleThunks';
import { GarageLoading } from './GarageLoading';

interface GarageContentProps {
  /** The garage itself. */
  children: ReactNode;
  /** Stands in its place while it has no vehicles. */
  empty: ReactNode;
}

/** The garage as far as it is known. `GarageReader` reads it. */
export function GarageContent({ children, empty }: GarageContentProps) {
  const dispatch = useAppDispatch();
  const { vehicleCount, hasFetchedOtherVehicles, hasFailed } = useAppSelector(getVehiclesState);
  const isFetching = useIsLoading(LOADING_TAGS.FETCHING_VEHICLES);
  if (vehicleCount) return children;
  if (isFetching && !hasFetchedOtherVehicles) return <GarageLoading />;
  if (hasFailed) return <ErrorStateView onRetry={() => void dispatch(fetchVehiclesThunk())} />;
  return empty;
}
