import { useContext } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { getVehiclesState } from '../../state/vehiclesSlice';
import { useAddVehicle } from '../useAddVehicle';
import { ChangeVehicleSheetContext } from './ChangeVehicleSheetContext';

/** Opens the change-vehicle sheet, or the ways to add a vehicle if the customer has none. */
export function useChooseVehicle() {
  const sheet = useContext(ChangeVehicleSheetContext);
  const { vehicleCount, hasFetchedOtherVehicles } = useAppSelector(getVehiclesState);
  const addVehicle = useAddVehicle();
  return () =>
    void (hasFetchedOtherVehicles && !vehicleCount ? addVehicle() : sheet?.toggleVehicleSheet(true));
}
