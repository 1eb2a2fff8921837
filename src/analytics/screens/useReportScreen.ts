import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useLatest } from '@/platform/press/useLatest';
import { getCurrentScreen, type ScreenInfo, setCurrentScreen } from '../reporting/screenState';
import { trackScreen } from './trackScreen';

/**
 * Makes a screen the current one again when the screen above it has closed, so that events belong to it. No second view
 * is reported. A screen that the tab bar reports is also current at the first visit, as other screens may lead to it.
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

/** Reports a screen's view once, as soon as the screen is ready and has the focus. */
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
