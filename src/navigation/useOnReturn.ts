import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { addAppStateListener, getAppState } from '@/platform/app-state';

/** False if another screen is on top or the app is in the background. */
export const isScreenVisible = (navigation: { isFocused: () => boolean }): boolean =>
  navigation.isFocused() && getAppState() === 'active';

/**
 * Runs each time the customer comes back to the screen, without a render. With `fromApps: false` it ignores the return from
 * another app: `CustomerSync` already reads the customer's data then.
 */
export function useOnReturn(onReturn: () => void, { fromApps = true } = {}): void {
  const navigation = useNavigation();
  const handleReturn = useEffectEvent(onReturn);
  useEffect(() => {
    const getIsVisible = () => (fromApps ? isScreenVisible(navigation) : navigation.isFocused());
    // The customer may have left before the first render.
    let wasVisible = getIsVisible();
    const update = () => {
      const isVisible = getIsVisible();
      if (isVisible && !wasVisible) handleReturn();
      wasVisible = isVisible;
    };
    const stops = [
      navigation.addListener('focus', update),
      navigation.addListener('blur', update),
      addAppStateListener(update),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation, fromApps]);
}
