import { useState } from 'react';
import { isAces } from '@/core/configuration/isAces';
import type { VehicleMatch } from '../api/vinApi';

/** What comes of a VIN or a licence plate: a single vehicle is added at once, of several the customer chooses one. */
export function useFoundVehicles(
  navigation: { isFocused: () => boolean },
  addVehicle: (match: VehicleMatch) => Promise<unknown>,
) {
  const [matches, setMatches] = useState<VehicleMatch[]>([]);

  async function takeFound(found: VehicleMatch[]) {
    // What the vehicle catalogue has found is in the garage already. Else, who has closed the screen wants none any more.
    if (!isAces() && !navigation.isFocused()) return undefined;
    return isAces() || found.length === 1 ? addVehicle(found[0]!) : setMatches(found);
  }
  return { matches, takeFound };
}
