import { getMonetateDecisions } from '@/analytics/personalisation/getMonetateDecisions';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import {
  GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES,
  LOADING_TAGS,
  MIN_ANDROID_VERSION_NUMBER,
  MIN_IOS_VERSION_NUMBER,
} from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { retryOnce } from '@/core/http/retryOnce';
import { getRequest } from '@/core/http/requests';
import { withTimeout } from '@/core/withTimeout';
import { cacheContent, getCachedContent } from '@/core/storage/contentCache';
import { whileLoading } from '@/core/store/loading';
import type { AppDispatch, AppThunk } from '@/core/store/store';
import { afterSplash } from '@/platform/splash';
import {
  FETCH_GLOBAL_CONFIG,
  hasGlobalConfig,
  mapGlobalConfigFlags,
  type GlobalConfigFlags,
  type GlobalConfigReply,
  type GlobalConfigState,
} from './globalConfig';

/** After a failure only these change. All other flags keep their last values. */
const fallback: Partial<GlobalConfigFlags> = {
  customerLookupEnabled: false,
  minAndroidVersionNumber: MIN_ANDROID_VERSION_NUMBER,
  minIosVersionNumber: MIN_IOS_VERSION_NUMBER,
  globalConfigsExpireAfterMinutes: GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES,
};

const CACHE_NAME = 'switches';

/** For the next start of the app. Only booleans, because the reply also contains another company's API key. */
function cacheFeatureFlags(flags: GlobalConfigFlags): void {
  cacheContent(
    CACHE_NAME,
    Object.fromEntries(Object.entries(flags).filter(([, value]) => typeof value === 'boolean')),
  );
}

/** Uses the flags of the last start until the server answers. */
export const restoreFeatureFlags = (): AppThunk => (dispatch) => {
  const cachedFlags = getCachedContent<Partial<GlobalConfigFlags>>(CACHE_NAME);
  if (cachedFlags)
    dispatch({ type: FETCH_GLOBAL_CONFIG, payload: { ...cachedFlags, ...fallback, isFromCache: true } });
};

export async function fetchGlobalConfig(): Promise<Partial<GlobalConfigState>> {
  try {
    const reply = await retryOnce(() => getRequest<GlobalConfigReply>(URLBuilderNew.getGlobalConfigUrl()));
    if (typeof reply !== 'object') throw new TypeError('the configuration is no object');
    const flags = mapGlobalConfigFlags(reply);
    cacheFeatureFlags(flags);
    return { ...flags, isFromCache: false };
  } catch (error) {
    notifyAboutError(`error in fetchGlobalConfig: ${String(error)}`);
    return fallback;
  }
}

let answer: Promise<unknown> | undefined;

/** Parallel callers share one request. */
const requestGlobalConfig = (dispatch: AppDispatch) =>
  (answer ??= fetchGlobalConfig()
    .then((payload) => dispatch({ type: FETCH_GLOBAL_CONFIG, payload }))
    .finally(() => {
      answer = undefined;
    }));

/** For features that need the configuration. It may still be missing afterwards, if the request fails. */
export const ensureGlobalConfig = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!hasGlobalConfig(getState())) await withTimeout(requestGlobalConfig(dispatch)).catch(() => {});
};

/** The first screen and the cart wait no longer than this. A later answer is still used. */
const TIMEOUT_MS = 8000;

/** Reads all feature flags again, from the server and from the personalisation service. */
export const getGlobalConfig = (): AppThunk<Promise<void>> => (dispatch) =>
  whileLoading(LOADING_TAGS.GLOBAL_CONFIG, async () => {
    await afterSplash(); // the first screen doesn't need them
    const answers = Promise.all([requestGlobalConfig(dispatch), getMonetateDecisions(dispatch)]);
    await withTimeout(answers, { timeoutMs: TIMEOUT_MS }).catch(() => {});
  });
