import { useState } from 'react';
import { latestOnly } from '@/core/latestOnly';
import { showAlert } from '@/platform/alert';
import { getComponentLocationDetails } from '../../api/repairInformationApi';
import type { ComponentDetails } from '../../api/wire';

/** Loads the location of a part. After several presses, only the last one counts. */
export function useComponentDetails(catalogVehicleId: string, onFailure: () => void) {
  const [details, setDetails] = useState<ComponentDetails>();
  const [dropPrevious] = useState(latestOnly);

  const showDetails = async (partId: string) => {
    const isLatest = dropPrevious();
    setDetails(undefined);
    const newDetails = await getComponentLocationDetails(catalogVehicleId, partId).catch(() => undefined);
    if (!isLatest()) return;
    setDetails(newDetails);
    if (newDetails) return;
    onFailure();
    showAlert('Kestrova', 'Something went wrong while fetching component details');
  };
  return { details, showDetails };
}
