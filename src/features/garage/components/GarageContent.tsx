import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';
import { colors, ContentLoader } from '@/components/kv-mobile-components';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { LOADING_TAGS } from '@/core/constants';
import { useAppDispatch, useAppSelector, useIsLoading } from '@/core/store/hooks';
import { getVehiclesState, hasFetchedOtherVehicles } from '../state/vehiclesSlice';
import { fetchVehiclesThunk } from '../state/vehicleThunks';

/**
 * Reads the garage while it isn't loaded. `useIsFocused` renders again at each visit, so it is here and not in the
 * screen.
 */
export function GarageReader() {
  const isFocused = useIsFocused();
  const dispatch = useAppDispatch();
  const hasFetched = useAppSelector(hasFetchedOtherVehicles);
  // In a layout effect, or the empty garage would show for a moment.
  useLayoutEffect(() => {
    if (isFocused && !hasFetched) void dispatch(fetchVehiclesThunk());
  }, [isFocused, hasFetched, dispatch]);

  return null;
}

export const GarageSkeleton = () => (
  <View
    style={{ flexGrow: 1, paddingHorizontal: 16, backgroundColor: colors.white }}
    aria-busy
    aria-label="Loading"
  >
    <ContentLoader animate height={420}>
      <Circle cx={18} cy={22} r={18} />
      <Rect x={46} y={10} width={180} height={24} rx={4} />
      <Rect x={0} y={57} width="100%" height={140} rx={8} />
      <Rect x={0} y={213} width="100%" height={66} rx={8} />
      <Rect x={0} y={320} width="100%" height={80} rx={5} />
    </ContentLoader>
  </View>
);

interface GarageContentProps {
  children: ReactNode;
  /** Shown instead when the garage has no vehicles. */
  empty: ReactNode;
}

/** Shows the garage, its loading state or its failure. `GarageReader` reads it. */
export function GarageContent({ children, empty }: GarageContentProps) {
  const dispatch = useAppDispatch();
  const { vehicleCount, hasFetchedOtherVehicles, hasFailed } = useAppSelector(getVehiclesState);
  const isFetching = useIsLoading(LOADING_TAGS.FETCHING_VEHICLES);
  if (vehicleCount) return children;
  if (isFetching && !hasFetchedOtherVehicles) return <GarageSkeleton />;
  if (hasFailed) return <ErrorStateView onRetry={() => void dispatch(fetchVehiclesThunk())} />;
  return empty;
}
