import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useLatest } from '@/platform/press/useLatest';
import { getCurrentScreen, type ScreenInfo, setCurrentScreen } from '../reporting/screenState';
import { trackScreen } from './trackScreen';

/**
 * For a screen that reports its view once: when what lay above it has closed, events belong to it again. Without a
 * second view, and without becoming its own previous screen. One that the tab bar reports is current from the first visit
 * on: other screens lead there, too.
 */
export function useCurrentScreenOnReturn(screen: ScreenInfo, isReportedByTabBar = false): void {
  const wasShown = useRef(isReportedByTabBar);
  useFocusEffect(
    useCallback(() => {
      if (wasShown.current && getCurrentScreen()?.pageName !== screen.pageName) setCurrentScreen(screen);
      wasShown.current = true;
    }, [screen]),
  );
}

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
