import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { visitorSelector } from './userSlice';

/**
 * As the app starts, and after somebody has signed in: nobody can say yet whether the customer has a store or a vehicle,
 * and no screen may ask them to choose one.
 */
export function useIsCustomerLoading(): boolean {
  const isReading = useIsLoading(
    LOADING_TAGS.GET_PROFILE_DETAILS,
    LOADING_TAGS.LOGGING_IN,
    LOADING_TAGS.SIGNING_UP,
  );
  const isUnknown = useAppSelector(visitorSelector) === 'unknown';
  return isReading || isUnknown;
}
