import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { getVehicleSnackMessage } from '@/features/garage/components/vehicle-card/vehicleTexts';
import { whenFocused } from '@/navigation/whenFocused';

type ModalNavigation = Parameters<typeof whenFocused>[0] & { popToTop: () => void };

/** Closes the screen and the sheet beneath it, and then says which vehicle the customer shops for. */
export function useLeaveWithVehicle(navigation: ModalNavigation) {
  const { showSnackbar } = useOrvexSnackbar();
  return (vehicleName?: string) => {
    whenFocused(navigation, () => navigation.popToTop());
    if (vehicleName) setTimeout(() => showSnackbar({ text: getVehicleSnackMessage(vehicleName) }), 500);
  };
}
