import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { addAppStateListener, getAppState } from '@/platform/app-state';

/** Whether the customer looks at the screen, and not at another one or at another app. */
export const isSeen = (navigation: { isFocused: () => boolean }): boolean =>
  navigation.isFocused() && getAppState() === 'active';

/** Each time the customer comes back to the screen, from another one or from another app. It draws nothing anew. */
export function useOnReturn(onReturn: () => void): void {
  const navigation = useNavigation();
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    // Who left before the screen was drawn comes back to it, too.
    let wasThere = isSeen(navigation);
    const look = () => {
      const isThere = isSeen(navigation);
      if (isThere && !wasThere) comeBack();
      wasThere = isThere;
    };
    const stops = [
      navigation.addListener('focus', look),
      navigation.addListener('blur', look),
      addAppStateListener(look),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);
}
