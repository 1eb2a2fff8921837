import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector } from '@/core/store/hooks';
import { createLoadingSelector } from '@/core/store/loading';

const isConfiguring = createLoadingSelector(LOADING_TAGS.GLOBAL_CONFIG);
const isSigningIn = createLoadingSelector(LOADING_TAGS.LOGGING_IN);

/** The configuration comes while the customer already uses the shop, at each start too. */
const QUIET_CONFIGURATION_MS = 1000;

/** Covers the shop while the server's configuration comes anew or somebody signs in. */
export function BusyOverlay() {
  const coversConfiguration = useIsCovered(useAppSelector(isConfiguring), QUIET_CONFIGURATION_MS);
  const coversSignIn = useIsCovered(useAppSelector(isSigningIn));
  return <Loading isLoading={coversConfiguration || coversSignIn} />;
}
