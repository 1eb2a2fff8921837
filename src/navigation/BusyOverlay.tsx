import { useState } from 'react';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { hasGlobalConfig } from '@/core/configuration/globalConfig';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { useBackListener } from '@/platform/back/useBackListener';

/** Until the first configuration has come, the customer already uses the shop: a cover would only swallow presses. */
function useIsConfigRefreshing(): boolean {
  const isBusy = useIsLoading(LOADING_TAGS.GLOBAL_CONFIG);
  const isConfigured = useAppSelector(hasGlobalConfig);
  const [wasConfigured, setWasConfigured] = useState(isConfigured);
  if (!isBusy && wasConfigured !== isConfigured) setWasConfigured(isConfigured);
  return isBusy && wasConfigured;
}

/** Covers the shop while the server's configuration comes anew or somebody signs in. */
export function BusyOverlay() {
  const isConfigRefreshing = useIsConfigRefreshing();
  const isBusy = useIsLoading(LOADING_TAGS.LOGGING_IN) || isConfigRefreshing;
  const isCovered = useIsCovered(isBusy);
  // Fingers reach nothing below the cover, and neither does the back button.
  useBackListener(() => {}, isCovered);
  return <Loading isLoading={isCovered} />;
}
