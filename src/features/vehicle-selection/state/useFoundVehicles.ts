import { useState } from 'react';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { stayBusy, useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getVehicleSnackMessage } from '@/features/garage/components/vehicle-card/vehicleTexts';
import { isAcesVinLicensePlateData } from '@/features/garage/api/vehicleMappers';
import { leaveScreen, type ScreenNavigation } from '@/navigation/leaveScreen';
import type { VehicleMatch } from '../api/vinApi';
import type { FoundVehicle } from './saveFoundVehicle';

type ModalNavigation = ScreenNavigation & { popToTop: () => void };

interface FoundVehiclesOptions {
  save: (match: VehicleMatch) => Promise<FoundVehicle | null>;
  /** The field with the vehicle's name for the message that follows. */
  shownName: keyof FoundVehicle;
  onFailure: () => void;
}

/**
 * Handles the result of a search by VIN or license plate. A single vehicle is added at once, and of several the
 * customer chooses one. Afterwards the screen and the sheet below it close.
 */
export function useFoundVehicles(
  navigation: ModalNavigation,
  { save, shownName, onFailure }: FoundVehiclesOptions,
) {
  const [matches, setMatches] = useState<VehicleMatch[]>([]);
  const [add, isAdding] = useOneAtATime();
  const { showSnackbar } = useOrvexSnackbar();

  function closeWithMessage(vehicleName?: string) {
    leaveScreen(navigation, () => navigation.popToTop());
    if (vehicleName) setTimeout(() => showSnackbar({ text: getVehicleSnackMessage(vehicleName) }), 500);
  }

  const addVehicle = (match: VehicleMatch) =>
    add(async () => {
      const savedVehicle = await save(match);
      if (!savedVehicle) return onFailure();
      closeWithMessage(savedVehicle[shownName]);
      return stayBusy();
    });

  async function handleMatches(newMatches: VehicleMatch[]) {
    // The newer decoder has already saved the vehicle. With the older one, nothing is added if the customer has closed
    // the screen.
    const isSaved = isAcesVinLicensePlateData(newMatches[0]!);
    if (!isSaved && !navigation.isFocused()) return undefined;
    return isSaved || newMatches.length === 1 ? addVehicle(newMatches[0]!) : setMatches(newMatches);
  }
  return { matches, handleMatches, addVehicle, isAdding };
}
