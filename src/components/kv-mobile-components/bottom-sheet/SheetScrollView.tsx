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
  /** The space between the content and the system's navigation bar. */
  spaceBelow?: number;
}

/**
 * The content of a sheet route. With large text or in a short window, the content may be higher than the sheet and
 * scrolls. The stack navigator's swipe gesture is enabled only at the top of the content, or swiping down would close
 * the sheet instead of scrolling.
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
  /** The height that the keyboard covers, for a sheet with a text field. */
  keyboardInset?: number;
  children: ReactNode;
}

/** The content of a sheet route that begins with a title. */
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
