import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { getCurrentScreen, type ScreenInfo, setCurrentScreen } from '@/analytics/reporting/screenState';

/**
 * For a screen that reports its view once: when what lay above it has closed, events belong to it again. Without a
 * second view, and without becoming its own previous screen.
 */
export function useCurrentScreenOnReturn(screen: ScreenInfo): void {
  const wasShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasShown.current && getCurrentScreen()?.pageName !== screen.pageName) setCurrentScreen(screen);
      wasShown.current = true;
    }, [screen]),
  );
}
