import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { hasSwitches } from './globalConfig';

/** The very first configuration is on its way: nobody knows yet what the server switches on. */
export function useIsFirstConfigLoading(): boolean {
  const isLoading = useIsLoading(LOADING_TAGS.GLOBAL_CONFIG);
  return !useAppSelector(hasSwitches) && isLoading;
}
