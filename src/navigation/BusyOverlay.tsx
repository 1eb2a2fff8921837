import { useEffect, useState } from 'react';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector } from '@/core/store/hooks';
import { createLoadingSelector } from '@/core/store/loading';
import { useBackListener } from '@/platform/back';

const isConfiguring = createLoadingSelector(LOADING_TAGS.GLOBAL_CONFIG);
const isSigningIn = createLoadingSelector(LOADING_TAGS.LOGGING_IN);

/** The first configuration comes while the customer already uses the shop: a cover would only swallow presses. */
function useIsConfiguringAgain(): boolean {
  const isBusy = useAppSelector(isConfiguring);
  const [isFirst, setIsFirst] = useState(true);
  useEffect(() => (isBusy ? () => setIsFirst(false) : undefined), [isBusy]);
  return isBusy && !isFirst;
}

/** Covers the shop while the server's configuration comes anew or somebody signs in. */
export function BusyOverlay() {
  const isConfiguringAgain = useIsConfiguringAgain();
  const isBusy = useAppSelector(isSigningIn) || isConfiguringAgain;
  const isCovered = useIsCovered(isBusy);
  // Fingers reach nothing below the cover, and neither does the back button.
  useBackListener(() => true, isCovered);
  return <Loading isLoading={isCovered} />;
}
