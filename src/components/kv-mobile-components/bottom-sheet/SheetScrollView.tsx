import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';

/**
 * What scrolls in a route that looks like a sheet. A phone's stack takes every finger that moves down for one that pulls the
 * sheet away, so it may do that only as long as there is nothing to scroll back to.
 */
export function SheetScrollView(props: Omit<ScrollViewProps, 'onScroll'>) {
  const navigation = useContext(NavigationContext);
  const isAtTop = useRef(true);
  const handleScroll = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isAtTopNow = contentOffset.y <= 0;
    if (isAtTopNow !== isAtTop.current) navigation?.setOptions({ gestureEnabled: isAtTopNow });
    isAtTop.current = isAtTopNow;
  };
  return <ScrollView {...props} scrollEventThrottle={16} onScroll={handleScroll} />;
}
