import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { ScreenInfo } from '@/analytics/reporting/screenState';
import { useNewest } from '@/platform/press/useNewest';
import { trackScreen } from './trackScreen';
import { useCurrentScreenOnReturn } from './useCurrentScreenOnReturn';

/** For a screen that reports its view once: as soon as it is ready, and the customer is there. */
export function useReportScreen(screen: ScreenInfo, data: object = {}, isReady = true): void {
  const newestData = useNewest(data);
  const reported = useRef<ScreenInfo>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (!isReady || reported.current === screen) return;
      reported.current = screen;
      void trackScreen(screen, newestData.current);
    }, [screen, isReady, newestData]),
  );
  useCurrentScreenOnReturn(screen);
}
