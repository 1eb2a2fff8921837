import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface SheetScrollViewProps extends Omit<ScrollViewProps, 'onScroll'> {
  /** Between the content and what the phone itself shows at the edge of the screen. */
  spaceBelow?: number;
}

/**
 * What a route that looks like a sheet holds. In a low window, or with large letters, that may be higher than the sheet. A
 * phone's stack takes every finger that moves down for one that pulls the sheet away, so it may do that only as long as
 * there is nothing to scroll back to.
 */
export function SheetScrollView({ spaceBelow = 16, contentContainerStyle, ...props }: SheetScrollViewProps) {
  const { bottom } = useSafeAreaInsets();
  const navigation = useContext(NavigationContext);
  const isAtTop = useRef(true);
  const handleScroll = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isAtTopNow = contentOffset.y <= 0;
    if (isAtTopNow !== isAtTop.current) navigation?.setOptions({ gestureEnabled: isAtTopNow });
    isAtTop.current = isAtTopNow;
  };
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      contentContainerStyle={[contentContainerStyle, { paddingBottom: bottom + spaceBelow }]}
      scrollEventThrottle={16}
      onScroll={handleScroll}
    />
  );
}
