import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { getVehicleSnackMessage } from '@/features/garage/components/vehicle-card/vehicleTexts';
import { whenFocused } from '@/navigation/whenFocused';
import { useFormerVehicle } from './useFormerVehicle';

type ModalNavigation = Parameters<typeof whenFocused>[0] & { popToTop: () => void };

/** Closes the screen and the sheet beneath it, and then says which vehicle the customer shops for. */
export function useLeaveWithVehicle(navigation: ModalNavigation) {
  const { showSnackbar } = useOrvexSnackbar();
  const goBackToFormer = useFormerVehicle();
  return (vehicleName?: string) => {
    if (goBackToFormer()) return;
    whenFocused(navigation, () => navigation.popToTop());
    if (vehicleName) setTimeout(() => showSnackbar({ text: getVehicleSnackMessage(vehicleName) }), 500);
  };
}
