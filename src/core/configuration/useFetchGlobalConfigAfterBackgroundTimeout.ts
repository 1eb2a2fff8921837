import { useEffect, useState } from 'react';
import { LOADING_TAGS } from '@/core/constants';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';
import { addAppStateListener } from '@/platform/app-state';
import { useAppState } from '@/platform/app-state/useAppState';
import { getGlobalConfigsExpireAfterMinutes, hasGlobalConfig } from './globalConfig';
import { getGlobalConfig } from './refreshGlobalConfig';

const RETRY_MS = 30_000;

/** The server hasn't answered since the start, and no request is in flight. */
const isMissing = ({ globalConfig, loading }: RootState) =>
  !hasGlobalConfig({ globalConfig }) && !loading.includes(LOADING_TAGS.GLOBAL_CONFIG);

/**
 * Refreshes the configuration when the app comes back after a long time in the background. If the first request has failed,
 * it is repeated while the app is in the foreground.
 */
export function useFetchGlobalConfigAfterBackgroundTimeout(): void {
  const dispatch = useAppDispatch();
  const expiresAfterMinutes = useAppSelector(getGlobalConfigsExpireAfterMinutes);
  const appState = useAppState();
  const [leftAt, setLeftAt] = useState(Date.now);
  const shouldRetry = useAppSelector(isMissing) && appState === 'active';

  useEffect(
    () =>
      addAppStateListener((next) => {
        if (next !== 'active') setLeftAt(Date.now());
      }),
    [],
  );

  useEffect(() => {
    const isExpired = Date.now() - leftAt >= expiresAfterMinutes * 60 * 1000;
    if (appState === 'active' && isExpired) void dispatch(getGlobalConfig());
  }, [appState, leftAt, expiresAfterMinutes, dispatch]);

  useEffect(() => {
    if (!shouldRetry) return undefined;
    const retry = setTimeout(() => void dispatch(getGlobalConfig()), RETRY_MS);
    return () => clearTimeout(retry);
  }, [shouldRetry, dispatch]);
}
