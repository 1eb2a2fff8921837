import { useState } from 'react';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { hasGlobalConfig } from '@/core/configuration/globalConfig';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { useBackListener } from '@/platform/back/useBackListener';

/** False for the first configuration: the customer already uses the shop then, and an overlay would block it. */
function useIsConfigRefreshing(): boolean {
  const isBusy = useIsLoading(LOADING_TAGS.GLOBAL_CONFIG);
  const isConfigured = useAppSelector(hasGlobalConfig);
  const [wasConfigured, setWasConfigured] = useState(isConfigured);
  if (!isBusy && wasConfigured !== isConfigured) setWasConfigured(isConfigured);
  return isBusy && wasConfigured;
}

/** Blocks the shop during a sign-in and while the configuration is refreshed. */
export function BusyOverlay() {
  const isConfigRefreshing = useIsConfigRefreshing();
  const isBusy = useIsLoading(LOADING_TAGS.LOGGING_IN) || isConfigRefreshing;
  const isCovered = useIsCovered(isBusy);
  // The overlay blocks touches, and this blocks the back button.
  useBackListener(() => {}, isCovered);
  return <Loading isLoading={isCovered} />;
}
