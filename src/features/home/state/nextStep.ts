import { useAppSelector } from '@/core/store/hooks';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { isStoreChosen } from '@/features/stores/state/storesSlice';

type Step = 'vehicle' | 'store' | 'account';

/** What helps this customer most. Of the cards on Home, only that one's button stands out. */
export function useStepVariant(step: Step): 'primary' | 'secondary' {
  const next = useAppSelector((state): Step => {
    if (!getDefaultVehicle(state)) return 'vehicle';
    return isStoreChosen(state) ? 'account' : 'store';
  });
  return next === step ? 'primary' : 'secondary';
}
