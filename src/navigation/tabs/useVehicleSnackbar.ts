/*
 * A flag in the store and the default vehicle's name together trigger a single snackbar.
 */
import { useEffect } from 'react';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getVehicleSnackMessage } from '@/features/garage/components/vehicle-card/vehicleTexts';
import { getVehiclesState, setVehicleState } from '@/features/garage/state/vehiclesSlice';

/** Says which vehicle the customer now shops for, once after each change. */
export function useVehicleSnackbar(): void {
  const dispatch = useAppDispatch();
  const { showSnackbar } = useOrvexSnackbar();
  const { showVehicleSnack, defaultVehicle } = useAppSelector(getVehiclesState);
  const displayName = defaultVehicle?.displayName;

  useEffect(() => {
    // Without a name the flag stays set, so the message shows once the name arrives.
    if (!showVehicleSnack || !displayName) return;
    // Clearing the flag makes the effect run again, and that run stops at the check above.
    dispatch(setVehicleState({ showVehicleSnack: false }));
    showSnackbar({ text: getVehicleSnackMessage(displayName) });
  }, [showVehicleSnack, displayName, dispatch, showSnackbar]);
}
