import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { addAppStateListener, getAppState } from '@/platform/app-state';

/** Whether the customer looks at the screen, and not at another one or at another app. */
export const isScreenVisible = (navigation: { isFocused: () => boolean }): boolean =>
  navigation.isFocused() && getAppState() === 'active';

/**
 * Each time the customer comes back to the screen, from another one or from another app. It draws nothing anew. With
 * `fromApps: false` only from another screen: after another app `CustomerSync` reads what belongs to the customer.
 */
export function useOnReturn(onReturn: () => void, { fromApps = true } = {}): void {
  const navigation = useNavigation();
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    const isHere = () => (fromApps ? isScreenVisible(navigation) : navigation.isFocused());
    // Who left before the screen was drawn comes back to it, too.
    let wasThere = isHere();
    const look = () => {
      const isThere = isHere();
      if (isThere && !wasThere) comeBack();
      wasThere = isThere;
    };
    const stops = [
      navigation.addListener('focus', look),
      navigation.addListener('blur', look),
      addAppStateListener(look),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation, fromApps]);
}
