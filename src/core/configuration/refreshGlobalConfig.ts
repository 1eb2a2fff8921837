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
import { keepContent, recallContent } from '@/core/storage/keptContent';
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

/** After a failure only these change; the features that the last good reply switched on stay on. */
const fallback: Partial<GlobalConfigFlags> = {
  customerLookupEnabled: false,
  minAndroidVersionNumber: MIN_ANDROID_VERSION_NUMBER,
  minIosVersionNumber: MIN_IOS_VERSION_NUMBER,
  globalConfigsExpireAfterMinutes: GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES,
};

const SWITCHES = 'switches';

/** For the next start. Only what is on or off: the reply also has a key of another company's in it. */
function keepSwitches(flags: GlobalConfigFlags): void {
  keepContent(
    SWITCHES,
    Object.fromEntries(Object.entries(flags).filter(([, value]) => typeof value === 'boolean')),
  );
}

/** The app begins with the features that it was left with, until the server has answered. */
export const recallSwitches = (): AppThunk => (dispatch) => {
  const switches = recallContent<Partial<GlobalConfigFlags>>(SWITCHES);
  if (switches)
    dispatch({ type: FETCH_GLOBAL_CONFIG, payload: { ...switches, ...fallback, isRecalled: true } });
};

export async function fetchGlobalConfig(): Promise<Partial<GlobalConfigState>> {
  try {
    const reply = await retryOnce(() => getRequest<GlobalConfigReply>(URLBuilderNew.getGlobalConfigUrl()));
    if (typeof reply !== 'object') throw new TypeError('the configuration is no object');
    const flags = mapGlobalConfigFlags(reply);
    keepSwitches(flags);
    return { ...flags, isRecalled: false };
  } catch (error) {
    notifyAboutError(`error in fetchGlobalConfig: ${String(error)}`);
    return fallback;
  }
}

let answer: Promise<unknown> | undefined;

/** Whoever asks while a request is on its way shares its answer. */
const askServer = (dispatch: AppDispatch) =>
  (answer ??= fetchGlobalConfig()
    .then((payload) => dispatch({ type: FETCH_GLOBAL_CONFIG, payload }))
    .finally(() => {
      answer = undefined;
    }));

/** For what can't do without the configuration. It may still be missing after a failure. */
export const ensureGlobalConfig = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!hasGlobalConfig(getState())) await withTimeout(askServer(dispatch)).catch(() => {});
};

/** The first screen and the cart wait for the configuration. A server that hangs must not lock them: a late answer counts. */
const LONGEST_WAIT_MS = 8000;

/** Asks the server and the personalisation service anew which features are on. */
export const getGlobalConfig = (): AppThunk<Promise<void>> => (dispatch) =>
  whileLoading(LOADING_TAGS.GLOBAL_CONFIG, async () => {
    await afterSplash(); // nobody waits for these at the start
    const answers = Promise.all([askServer(dispatch), getMonetateDecisions(dispatch)]);
    await withTimeout(answers, { timeoutMs: LONGEST_WAIT_MS }).catch(() => {});
  });
