import { useState } from 'react';
import { numberRuns } from '@/core/numberRuns';
import { showAlert } from '@/platform/alert';
import { getComponentLocationDetails } from '../../api/repairInformationApi';
import type { ComponentDetails } from '../../api/wire';

/** Where one part is. Of several that were pressed, the last one counts. */
export function useComponentDetails(catalogVehicleId: string, onFailure: () => void) {
  const [details, setDetails] = useState<ComponentDetails>();
  const [startRun] = useState(numberRuns);

  const showDetails = async (partId: string) => {
    const isNewest = startRun();
    setDetails(undefined);
    const found = await getComponentLocationDetails(catalogVehicleId, partId).catch(() => undefined);
    if (!isNewest()) return;
    setDetails(found);
    if (found) return;
    onFailure();
    showAlert('Kestrova', 'Something went wrong while fetching component details');
  };
  return { details, showDetails };
}
