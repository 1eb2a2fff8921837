import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { getCurrentScreen, type ScreenInfo, setCurrentScreen } from '@/analytics/reporting/screenState';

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
