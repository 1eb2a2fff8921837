import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useNotificationInset } from '@/design-system/notification/notificationInsets';
import { useIsOnTop } from '../bottom-sheet/useIsOnTop';
import { BottomPanel } from './BottomPanel';

interface StickyBottomProps extends ViewProps {
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Tells how high the panel is, for the space that the content behind it has to leave. */
  wrapperOnLayout?: ViewProps['onLayout'];
}

/** How far a field stays away from the panel: what it says of a mistake comes between them. */
export const MESSAGE_ROOM = 48;

/** What a screen wants done next, pinned to its bottom. Snackbars stay above it. */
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
