import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useNotificationInset } from '@/design-system/notification/notificationInsets';
import { useIsOnTop } from '../bottom-sheet/useIsOnTop';
import { BottomPanel } from './BottomPanel';

interface StickyBottomProps extends ViewProps {
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Reports the panel's height, so that the content behind it can leave room. */
  wrapperOnLayout?: ViewProps['onLayout'];
}

/** The distance between a focused field and the panel, with room for the field's error message. */
export const MESSAGE_HEIGHT = 48;

/** The main action of a screen, pinned to its bottom. Snackbars stay above it. */
export function StickyBottom({
  style,
  wrapperStyle,
  wrapperOnLayout,
  children,
  ...others
}: StickyBottomProps) {
  const [height, setHeight] = useState(0);
  const isOnTop = useIsOnTop();
  useNotificationInset(isOnTop ? height : 0);
  return (
    <View {...others} style={[styles.layer, style]}>
      <BottomPanel
        style={wrapperStyle}
        onLayout={(event) => {
          setHeight(event.nativeEvent.layout.height);
          wrapperOnLayout?.(event);
        }}
      >
        {children}
      </BottomPanel>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});
