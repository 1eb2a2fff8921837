import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Closes the screen when it isn't needed any more. A covered screen closes when it is on top again. */
export function useCloseWhen(isDone: boolean): void {
  const navigation = useNavigation();
  const mustClose = useIsFocused() && isDone;
  useEffect(() => {
    if (mustClose && navigation.canGoBack()) navigation.goBack();
  }, [mustClose, navigation]);
}
