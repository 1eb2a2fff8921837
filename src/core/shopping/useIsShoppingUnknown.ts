import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { isGarageAnswered } from '@/features/garage/state/vehiclesSlice';

/** At the start of the app, vehicle and store are yet to come: the store first, as the garage is read after it. */
export function useIsShoppingUnknown(): boolean {
  const isStarting = useIsLoading(LOADING_TAGS.GET_PROFILE_DETAILS);
  const isAnswered = useAppSelector(isGarageAnswered);
  return isStarting && !isAnswered;
}
