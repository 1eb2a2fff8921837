import { useContext } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { getVehiclesState } from '../../state/vehiclesSlice';
import { useAddVehicle } from '../useAddVehicle';
import { ChangeVehicleSheetContext } from './ChangeVehicleSheetContext';

/** Lets the customer choose among their vehicles, or add one when they have none. */
export function useChooseVehicle() {
  const sheet = useContext(ChangeVehicleSheetContext);
  const { vehicleCount, hasFetchedOtherVehicles } = useAppSelector(getVehiclesState);
  const addVehicle = useAddVehicle();
  return () =>
    void (hasFetchedOtherVehicles && !vehicleCount ? addVehicle() : sheet?.toggleVehicleSheet(true));
}
