import { useEffect, useState } from 'react';
import { getMonetateDecisions } from '@/analytics/personalisation/getMonetateDecisions';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import {
  GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES,
  LOADING_TAGS,
  MIN_ANDROID_VERSION_NUMBER,
  MIN_IOS_VERSION_NUMBER,
} from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { readTwice } from '@/core/http/readTwice';
import { getRequest } from '@/core/http/requests';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { whileLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { addAppStateListener, getAppState } from '@/platform/app-state';
import { afterSplash } from '@/platform/splash';
import {
  FETCH_GLOBAL_CONFIG,
  getGlobalConfigsExpireAfterMinutes,
  mapGlobalConfigFlags,
  type GlobalConfigFlags,
  type GlobalConfigReply,
} from './globalConfig';

/** After a failure only these change; the features that the last good reply switched on stay on. */
const fallback: Partial<GlobalConfigFlags> = {
  customerLookupEnabled: false,
  minAndroidVersionNumber: MIN_ANDROID_VERSION_NUMBER,
  minIosVersionNumber: MIN_IOS_VERSION_NUMBER,
  globalConfigsExpireAfterMinutes: GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES,
};

export async function fetchGlobalConfig(): Promise<Partial<GlobalConfigFlags>> {
  try {
    const reply = await readTwice(() => getRequest<GlobalConfigReply>(URLBuilderNew.getGlobalConfigUrl()));
    if (typeof reply !== 'object') throw new TypeError('the configuration is no object');
    return mapGlobalConfigFlags(reply);
  } catch (error) {
    notifyAboutError(`error in fetchGlobalConfig: ${String(error)}`);
    return fallback;
  }
}

/** Asks the server and the personalisation service anew which features are on. */
export const getGlobalConfig = (): AppThunk<Promise<void>> => (dispatch) =>
  whileLoading(LOADING_TAGS.GLOBAL_CONFIG, async () => {
    await afterSplash(); // nobody waits for these at the start
    const [payload] = await Promise.all([fetchGlobalConfig(), getMonetateDecisions(dispatch)]);
    dispatch({ type: FETCH_GLOBAL_CONFIG, payload });
  });

/** Refreshes the configuration when the app comes back after a long time in the background. */
export function useFetchGlobalConfigAfterBackgroundTimeout(): void {
  const dispatch = useAppDispatch();
  const expiresAfterMinutes = useAppSelector(getGlobalConfigsExpireAfterMinutes);
  const [appState, setAppState] = useState(getAppState);
  const [leftAt, setLeftAt] = useState(Date.now);

  useEffect(
    () =>
      addAppStateListener((next) => {
        setAppState(next);
        if (next !== 'active') setLeftAt(Date.now());
      }),
    [],
  );

  useEffect(() => {
    const isExpired = Date.now() - leftAt >= expiresAfterMinutes * 60 * 1000;
    if (appState === 'active' && isExpired) void dispatch(getGlobalConfig());
  }, [appState, leftAt, expiresAfterMinutes, dispatch]);
}
