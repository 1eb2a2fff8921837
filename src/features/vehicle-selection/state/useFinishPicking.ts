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

/** While a picker is open, events carry its name. It reports no view of its own. */
export function enterPicker() {
  setCustomScreenInfo(SCREEN_BEFORE, getCurrentScreen());
  setCurrentScreen(screenDescriptors.YMME);
}

export interface PickerNavigation {
  isFocused: () => boolean;
  navigate: (route: 'Tab') => void;
}

/** How both pickers end: the customer shops for the new vehicle, and is back where they were. */
export function useFinishPicking(navigation: PickerNavigation) {
  const dispatch = useAppDispatch();
  const { showSnackbar } = useOrvexSnackbar();

  return (garage: VehiclesState, vehicleName: string) => {
    dispatch(setVehicleState(garage));
    setTimeout(() => showSnackbar({ text: getVehicleSnackMessage(vehicleName) }), 300);
    // Who has opened something else in the meantime stays there.
    if (!navigation.isFocused()) return;
    setCurrentScreen(getCustomScreenInfo(SCREEN_BEFORE) as ScreenInfo);
    navigation.navigate('Tab');
  };
}
