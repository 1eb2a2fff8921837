import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { hasFeatureFlags } from './globalConfig';

/** The first configuration ever is loading, so the flags are still unknown. */
export function useIsFirstConfigLoading(): boolean {
  const isLoading = useIsLoading(LOADING_TAGS.GLOBAL_CONFIG);
  return !useAppSelector(hasFeatureFlags) && isLoading;
}
