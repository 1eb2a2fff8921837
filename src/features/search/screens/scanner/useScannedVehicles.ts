import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useRef } from 'react';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { stayBusy, type useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { isAces } from '@/core/configuration/isAces';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { getVehicleSnackMessage } from '@/features/garage/components/vehicle-card/vehicleTexts';
import { countAddedAsChoice } from '@/features/garage/state/chooseVehicle';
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
  const onListClosed = useRef<() => void>(undefined);

  useEffect(() => {
    const closeList = () => {
      onListClosed.current?.();
      onListClosed.current = undefined;
    };
    const stopListening = navigation.addListener('focus', closeList);
    return () => {
      stopListening();
      closeList();
    };
  }, [navigation]);

  const isClosed = () => !navigation.getState().routes.some(({ key }) => key === route.key);

  function leaveWith(match: VehicleMatch) {
    setTimeout(() => {
      // From a VIN scan the customer returns to where they wanted a vehicle.
      leaveScreen(navigation, () => (route.params?.isVinScan ? navigation.popToTop() : navigation.goBack()));
      if (!('vehicleDisplayName' in match)) return;
      const text = getVehicleSnackMessage(match.vehicleDisplayName);
      setTimeout(() => showSnackbar({ text }), SNACKBAR_MS);
    }, CLOSING_MS);
  }

  return async function offer([vehicle, ...others]: VehicleMatch[], giveFormerBack: () => void) {
    /** The vehicle catalogue has saved what it has decoded. */
    const takeNone = () => isAces() && giveFormerBack();

    async function take(match: VehicleMatch) {
      onListClosed.current = undefined;
      if (!(await addScannedVehicle(match))) {
        takeNone();
        await awaitAlert('Kestrova', TRY_AGAIN_LATER);
      } else if (isClosed()) giveFormerBack();
      else {
        countAddedAsChoice();
        leaveWith(match);
        await stayBusy();
      }
    }

    if (!navigation.isFocused()) takeNone();
    else if (others.length === 0) await take(vehicle!);
    else {
      onListClosed.current = takeNone;
      navigation.navigate('BarcodeScannerBottomSheet', {
        vehicleResults: [vehicle!, ...others],
        onPressSelectedVehicle: (chosen) => void runOne(() => take(chosen)),
      });
    }
  };
}
