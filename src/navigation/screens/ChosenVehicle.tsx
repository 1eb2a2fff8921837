import { useContext } from 'react';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector } from '@/core/store/hooks';
import { getLoadingSelector } from '@/core/store/loading';
import { ChangeVehicleSheetContext } from '@/features/garage/components/change-vehicle-sheet/ChangeVehicleSheetContext';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { ChosenVehicleCard } from './ChosenVehicleCard';

/** The vehicle that the customer shops for, and the way to another one, on tabs that have no page of their own yet. */
export function ChosenVehicle() {
  const sheet = useContext(ChangeVehicleSheetContext);
  const vehicle = useAppSelector(getDefaultVehicle);
  const isLoading = useAppSelector((state) => getLoadingSelector(state, LOADING_TAGS.GET_PROFILE_DETAILS));
  return (
    <ChosenVehicleCard
      vehicle={vehicle ?? (isLoading ? undefined : null)}
      onPress={() => void sheet?.toggleVehicleSheet(true)}
    />
  );
}
