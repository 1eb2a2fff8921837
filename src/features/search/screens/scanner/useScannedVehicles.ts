import type { StackScreenProps } from '@react-navigation/stack';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { stayBusy, type useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { isAces } from '@/core/configuration/isAces';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { getVehicleSnackMessage } from '@/features/garage/components/vehicle-card/vehicleTexts';
import { restoreVehicle } from '@/features/garage/state/chooseVehicle';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import type { VehicleMatch } from '@/features/vehicle-selection/api/vinApi';
import type { RootRoutes } from '@/navigation/routes';
import { leaveScreen } from '@/navigation/leaveScreen';
import { addScannedVehicle } from './addScannedVehicle';

const CLOSING_MS = 700;
const SNACKBAR_MS = 500;

/** Handles the vehicles of a scanned VIN. A single one is added at once, and of several the customer chooses one. */
export function useScannedVehicles(
  { navigation, route }: StackScreenProps<RootRoutes, 'BarcodeScannerModal'>,
  runOne: ReturnType<typeof useOneAtATime>[0],
) {
  const { showSnackbar } = useOrvexSnackbar();

  function closeWithMessage(match: VehicleMatch) {
    setTimeout(() => {
      // After a VIN scan, the customer returns to the screen where they wanted to add a vehicle.
      leaveScreen(navigation, () => (route.params?.isVinScan ? navigation.popToTop() : navigation.goBack()));
      if (!('vehicleDisplayName' in match)) return;
      const text = getVehicleSnackMessage(match.vehicleDisplayName);
      setTimeout(() => showSnackbar({ text }), SNACKBAR_MS);
    }, CLOSING_MS);
  }

  async function addVehicle(match: VehicleMatch) {
    if (!(await addScannedVehicle(match))) return awaitAlert('Kestrova', TRY_AGAIN_LATER);
    closeWithMessage(match);
    return stayBusy();
  }

  return async function handleVehicles(
    [vehicle, ...others]: VehicleMatch[],
    formerVehicle: GarageVehicle | null,
  ) {
    const isFocused = navigation.isFocused();
    if (isFocused && others.length === 0) return addVehicle(vehicle!);
    // The newer decoder has already saved the first vehicle and made it the default one, although the customer hasn't
    // chosen it.
    if (isAces()) void restoreVehicle(formerVehicle);
    if (isFocused)
      navigation.navigate('BarcodeScannerBottomSheet', {
        vehicleResults: [vehicle!, ...others],
        onPressSelectedVehicle: (chosen) => void runOne(() => addVehicle(chosen)),
      });
    return undefined;
  };
}
