import { useEffect, useState } from 'react';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector } from '@/core/store/hooks';
import { createLoadingSelector } from '@/core/store/loading';

const isConfiguring = createLoadingSelector(LOADING_TAGS.GLOBAL_CONFIG);
const isSigningIn = createLoadingSelector(LOADING_TAGS.LOGGING_IN);

/** What takes less doesn't cover anything: a flash would only startle. */
const QUIET_MS = 300;
/** The configuration comes while the customer already uses the shop, at each start too. */
const QUIET_CONFIGURATION_MS = 1000;
/** A service that hangs must not lock the shop. */
const LONGEST_MS = 10_000;

/** True from soon after the beginning until the end, but not for ever. */
function useIsCovered(isBusy: boolean, quietMs: number): boolean {
  const [isCovered, setIsCovered] = useState(false);
  useEffect(() => {
    if (!isBusy) return;
    const timers = [
      setTimeout(() => setIsCovered(true), quietMs),
      setTimeout(() => setIsCovered(false), LONGEST_MS),
    ];
    return () => {
      timers.forEach(clearTimeout);
      setIsCovered(false);
    };
  }, [isBusy, quietMs]);
  return isCovered;
}

/** Covers the shop while the server's configuration comes anew or somebody signs in. */
export function BusyOverlay() {
  const coversConfiguration = useIsCovered(useAppSelector(isConfiguring), QUIET_CONFIGURATION_MS);
  const coversSignIn = useIsCovered(useAppSelector(isSigningIn), QUIET_MS);
  return <Loading isLoading={coversConfiguration || coversSignIn} />;
}
