import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { findVehicle } from '../../state/vehiclesSlice';

/** The vehicle whose menu is open, and a function that opens the menu of a vehicle, or closes it with an empty id. */
export function useMenuVehicle() {
  const [vehicleId, setVehicleId] = useState('');
  const vehicle = useAppSelector((state) => findVehicle(state, vehicleId));
  // A vehicle also disappears when its customer is signed out. Its menu must not open again when they sign in.
  if (vehicleId && !vehicle) setVehicleId('');
  return [vehicle, setVehicleId] as const;
}
