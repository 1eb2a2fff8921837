import { useState } from 'react';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { stayBusy, useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getVehicleSnackMessage } from '@/features/garage/components/vehicle-card/vehicleTexts';
import { isAcesVinLicensePlateData } from '@/features/garage/api/vehicleMappers';
import { leaveScreen, type ScreenNavigation } from '@/navigation/leaveScreen';
import type { VehicleMatch } from '../api/vinApi';
import type { FoundVehicle } from './saveFoundVehicle';

type ModalNavigation = ScreenNavigation & { popToTop: () => void };

interface Adding {
  save: (match: VehicleMatch) => Promise<FoundVehicle | null>;
  /** Under which name the customer reads that they now shop for it. */
  shownName: keyof FoundVehicle;
  onFailure: () => void;
}

/**
 * What comes of a VIN or a licence plate: a single vehicle is added at once, of several the customer chooses one. That
 * closes the screen and the sheet beneath it.
 */
export function useFoundVehicles(navigation: ModalNavigation, { save, shownName, onFailure }: Adding) {
  const [matches, setMatches] = useState<VehicleMatch[]>([]);
  const [add, isAdding] = useOneAtATime();
  const { showSnackbar } = useOrvexSnackbar();

  function leaveWith(vehicleName?: string) {
    leaveScreen(navigation, () => navigation.popToTop());
    if (vehicleName) setTimeout(() => showSnackbar({ text: getVehicleSnackMessage(vehicleName) }), 500);
  }

  const addVehicle = (match: VehicleMatch) =>
    add(async () => {
      const saved = await save(match);
      if (!saved) return onFailure();
      leaveWith(saved[shownName]);
      return stayBusy();
    });

  async function takeFound(found: VehicleMatch[]) {
    // What the vehicle catalogue has found is in the garage already. Else, who has closed the screen wants none any more.
    const isSaved = isAcesVinLicensePlateData(found[0]!);
    if (!isSaved && !navigation.isFocused()) return undefined;
    return isSaved || found.length === 1 ? addVehicle(found[0]!) : setMatches(found);
  }
  return { matches, takeFound, addVehicle, isAdding };
}
