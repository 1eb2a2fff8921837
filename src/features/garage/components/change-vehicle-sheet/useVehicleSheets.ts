import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { hasFetchedOtherVehicles, hasVehicles } from '@/features/garage/state/vehiclesSlice';
import { ChangeVehicleSheetContext } from './ChangeVehicleSheetContext';

/**
 * Opens what the customer needs to say which vehicle it is: the sheet with the garage, or for an empty one the ways to
 * add a vehicle. A garage that couldn't be read isn't empty: the sheet reads it again.
 */
export function useVehicleSheets() {
  const navigation = useNavigation();
  const sheet = useContext(ChangeVehicleSheetContext);
  const hasSome = useAppSelector((state) => hasVehicles(state) || !hasFetchedOtherVehicles(state));
  return () => {
    if (hasSome) void sheet?.toggleVehicleSheet();
    else navigation.navigate('AddVehicleBottomSheet');
  };
}
