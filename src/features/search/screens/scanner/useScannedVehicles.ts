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

/** Lets the customer take one of the vehicles that a scanned VIN stands for, or none. */
export function useScannedVehicles(
  { navigation, route }: StackScreenProps<RootRoutes, 'BarcodeScannerModal'>,
  runOne: ReturnType<typeof useOneAtATime>[0],
) {
  const { showSnackbar } = useOrvexSnackbar();

  function closeWithMessage(match: VehicleMatch) {
    setTimeout(() => {
      // From a VIN scan the customer returns to where they wanted a vehicle.
      leaveScreen(navigation, () => (route.params?.isVinScan ? navigation.popToTop() : navigation.goBack()));
      if (!('vehicleDisplayName' in match)) return;
      const text = getVehicleSnackMessage(match.vehicleDisplayName);
      setTimeout(() => showSnackbar({ text }), SNACKBAR_MS);
    }, CLOSING_MS);
  }

  async function take(match: VehicleMatch) {
    if (!(await addScannedVehicle(match))) return awaitAlert('Kestrova', TRY_AGAIN_LATER);
    closeWithMessage(match);
    return stayBusy();
  }

  return async function offer([vehicle, ...others]: VehicleMatch[], formerVehicle: GarageVehicle | null) {
    const isWanted = navigation.isFocused();
    if (isWanted && others.length === 0) return take(vehicle!);
    // The vehicle catalogue has saved the first one that it has found, and nobody has chosen that.
    if (isAces()) void restoreVehicle(formerVehicle);
    if (isWanted)
      navigation.navigate('BarcodeScannerBottomSheet', {
        vehicleResults: [vehicle!, ...others],
        onPressSelectedVehicle: (chosen) => void runOne(() => take(chosen)),
      });
    return undefined;
  };
}
