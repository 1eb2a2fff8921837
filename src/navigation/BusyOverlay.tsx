import { useEffect, useState } from 'react';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { LOADING_TAGS } from '@/core/constants';
import { useIsLoading } from '@/core/store/hooks';
import { useBackListener } from '@/platform/back';

/** The first configuration comes while the customer already uses the shop: a cover would only swallow presses. */
function useIsConfiguringAgain(): boolean {
  const isBusy = useIsLoading(LOADING_TAGS.GLOBAL_CONFIG);
  const [isFirst, setIsFirst] = useState(true);
  useEffect(() => (isBusy ? () => setIsFirst(false) : undefined), [isBusy]);
  return isBusy && !isFirst;
}

/** Covers the shop while the server's configuration comes anew or somebody signs in. */
export function BusyOverlay() {
  const isConfiguringAgain = useIsConfiguringAgain();
  const isBusy = useIsLoading(LOADING_TAGS.LOGGING_IN) || isConfiguringAgain;
  const isCovered = useIsCovered(isBusy);
  // Fingers reach nothing below the cover, and neither does the back button.
  useBackListener(() => true, isCovered);
  return <Loading isLoading={isCovered} />;
}
