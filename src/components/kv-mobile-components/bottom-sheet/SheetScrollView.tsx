import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Title } from '../typography';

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

interface TitledSheetProps {
  title: string;
  /** What the keyboard covers, for a sheet with a field. */
  keyboardInset?: number;
  children: ReactNode;
}

/** What a route that looks like a sheet holds where it begins with a title. */
export function TitledSheet({ title, keyboardInset = 0, children }: TitledSheetProps) {
  return (
    <SheetScrollView spaceBelow={16 + keyboardInset} contentContainerStyle={styles.sheet}>
      <Title size={3} role="heading" style={styles.title}>
        {title}
      </Title>
      {children}
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16 },
  title: { marginBottom: 16 },
});
