import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Closes the screen once there is no more use for it, as soon as the customer sees it. One without a way back stays. */
export function useCloseWhen(isOver: boolean): void {
  const navigation = useNavigation();
  const mustClose = useIsFocused() && isOver;
  useEffect(() => {
    if (mustClose && navigation.canGoBack()) navigation.goBack();
  }, [mustClose, navigation]);
}
