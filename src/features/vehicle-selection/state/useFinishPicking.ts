import {
  getCurrentScreen,
  getCustomScreenInfo,
  type ScreenInfo,
  setCurrentScreen,
  setCustomScreenInfo,
} from '@/analytics/reporting/screenState';
import { screenDescriptors } from '@/analytics/screens/screenDescriptors';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { useAppDispatch } from '@/core/store/hooks';
import { getVehicleSnackMessage } from '@/features/garage/components/vehicle-card/vehicleTexts';
import { setVehicleState, type VehiclesState } from '@/features/garage/state/vehiclesSlice';

const SCREEN_BEFORE = 'preYmmeScreen';

/** Events name the picker as their screen while it is open. The picker doesn't report a screen view. */
export function enterPicker() {
  setCustomScreenInfo(SCREEN_BEFORE, getCurrentScreen());
  setCurrentScreen(screenDescriptors.YMME);
}

export interface PickerNavigation {
  isFocused: () => boolean;
  navigate: (route: 'Tab') => void;
}

/** Ends either picker: stores the new garage, shows a message and returns to the previous screen. */
export function useFinishPicking(navigation: PickerNavigation) {
  const dispatch = useAppDispatch();
  const { showSnackbar } = useOrvexSnackbar();

  return (garage: VehiclesState, vehicleName: string) => {
    dispatch(setVehicleState(garage));
    setTimeout(() => showSnackbar({ text: getVehicleSnackMessage(vehicleName) }), 300);
    // Doesn't close a screen that the customer has opened meanwhile.
    if (!navigation.isFocused()) return;
    setCurrentScreen(getCustomScreenInfo(SCREEN_BEFORE) as ScreenInfo);
    navigation.navigate('Tab');
  };
}
