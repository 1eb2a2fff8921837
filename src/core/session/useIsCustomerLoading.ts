import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { visitorSelector } from './userSlice';

/**
 * True during the start of the app and after a sign-in. The customer may have a store and a vehicle that aren't loaded
 * yet, so screens must not ask for them.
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
