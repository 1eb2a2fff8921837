import { useAppSelector } from '@/core/store/hooks';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { isStoreChosen } from '@/features/stores/state/storesSlice';

type Step = 'vehicle' | 'store' | 'account';

/** The most useful next step for this customer. Only its button is a primary one. */
export function useStepVariant(step: Step): 'primary' | 'secondary' {
  const next = useAppSelector((state): Step => {
    if (!getDefaultVehicle(state)) return 'vehicle';
    return isStoreChosen(state) ? 'account' : 'store';
  });
  return next === step ? 'primary' : 'secondary';
}
