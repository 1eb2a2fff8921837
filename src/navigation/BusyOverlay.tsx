import { useEffect, useState } from 'react';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector } from '@/core/store/hooks';
import { getLoadingSelector } from '@/core/store/loading';

/** What takes less doesn't cover anything: a flash would only startle. */
const QUIET_MS = 300;
/** A service that hangs must not lock the shop. */
const LONGEST_MS = 10_000;

/** True from soon after the beginning until the end, but not for ever. */
function useIsCovered(isBusy: boolean): boolean {
  const [isCovered, setIsCovered] = useState(false);
  useEffect(() => {
    if (!isBusy) return;
    const timers = [
      setTimeout(() => setIsCovered(true), QUIET_MS),
      setTimeout(() => setIsCovered(false), LONGEST_MS),
    ];
    return () => {
      timers.forEach(clearTimeout);
      setIsCovered(false);
    };
  }, [isBusy]);
  return isCovered;
}

/** Covers the shop while the server's configuration comes anew or somebody signs in. */
export function BusyOverlay() {
  const isBusy = useAppSelector(
    (state) =>
      getLoadingSelector(state, LOADING_TAGS.GLOBAL_CONFIG) ||
      getLoadingSelector(state, LOADING_TAGS.LOGGING_IN),
  );
  return <Loading isLoading={useIsCovered(isBusy)} />;
}
