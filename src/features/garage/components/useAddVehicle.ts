import { useNavigation } from '@react-navigation/native';
import type { ChangeVehicleSheet } from './change-vehicle-sheet/ChangeVehicleSheetContext';

/** Asks how to add a vehicle. The change-vehicle sheet is closed first: the customer wants to shop afterwards. */
export function useAddVehicle(toggleVehicleSheet?: ChangeVehicleSheet['toggleVehicleSheet']) {
  const navigation = useNavigation();
  return async () => {
    await toggleVehicleSheet?.(false);
    navigation.navigate('AddVehicleBottomSheet');
  };
}
