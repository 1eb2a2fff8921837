import { useNavigation } from '@react-navigation/native';
import type { ChangeVehicleSheet } from './change-vehicle-sheet/ChangeVehicleSheetContext';

/**
 * Opens the ways to add a vehicle. Closes the change-vehicle sheet first: after adding one, the customer wants to shop.
 */
export function useAddVehicle(toggleVehicleSheet?: ChangeVehicleSheet['toggleVehicleSheet']) {
  const navigation = useNavigation();
  return async () => {
    await toggleVehicleSheet?.(false);
    navigation.navigate('AddVehicleBottomSheet');
  };
}
