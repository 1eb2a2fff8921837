import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { ScreenInfo } from '@/analytics/reporting/screenState';
import { useLatest } from '@/platform/press/useLatest';
import { trackScreen } from './trackScreen';
import { useCurrentScreenOnReturn } from './useCurrentScreenOnReturn';

/** For a screen that reports its view once: as soon as it is ready, and the customer is there. */
export function useReportScreen(screen: ScreenInfo, data: object = {}, isReady = true): void {
  const latestData = useLatest(data);
  const reported = useRef<ScreenInfo>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (!isReady || reported.current === screen) return;
      reported.current = screen;
      void trackScreen(screen, latestData.current);
    }, [screen, isReady, latestData]),
  );
  useCurrentScreenOnReturn(screen);
}
