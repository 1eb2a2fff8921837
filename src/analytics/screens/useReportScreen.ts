import { useEffect, useEffectEvent } from 'react';
import type { ScreenInfo } from '@/analytics/reporting/screenState';
import { trackScreen } from './trackScreen';
import { useCurrentScreenOnReturn } from './useCurrentScreenOnReturn';

/** For a screen that reports its view once: as it opens, or as soon as it is ready. */
export function useReportScreen(screen: ScreenInfo, data: object = {}, isReady = true): void {
  const report = useEffectEvent(() => void trackScreen(screen, data));
  useEffect(() => {
    if (isReady) report();
  }, [screen, isReady]);
  useCurrentScreenOnReturn(screen);
}
