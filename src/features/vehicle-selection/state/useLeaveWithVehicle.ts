import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { getVehicleSnackMessage } from '@/features/garage/components/vehicle-card/vehicleTexts';

interface ModalNavigation {
  isFocused: () => boolean;
  popToTop: () => void;
}

/** Closes the screen and the sheet beneath it, and then says which vehicle the customer shops for. */
export function useLeaveWithVehicle(navigation: ModalNavigation) {
  const { showSnackbar } = useOrvexSnackbar();
  return (vehicleName?: string) => {
    // Who has left already stays where they are now.
    if (navigation.isFocused()) navigation.popToTop();
    if (vehicleName) setTimeout(() => showSnackbar({ text: getVehicleSnackMessage(vehicleName) }), 500);
  };
}
