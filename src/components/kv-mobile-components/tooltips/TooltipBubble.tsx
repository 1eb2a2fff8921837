import { type ReactNode, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../colors/colors';
import type { Frame } from '../elements/AnchoredLayer';

/** From the anchor to the tip of the arrow. */
const SPACING = 6;
const ARROW = { width: 22, height: 12 };
/** The arrow is a square that stands on its corner, half of it behind the bubble. */
const SIDE = ARROW.width / Math.SQRT2;
const MARGIN = 12;
const RADIUS = 4;

interface TooltipBubbleProps {
  anchor: Frame;
  /** Where the arrow points, as far as the anchor reaches; at its middle when absent. */
  pointAtX?: number;
  placement: 'top' | 'bottom';
  /** Moves the bubble down; a negative one moves it up. */
  topAdjustment?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

/** The tip of the arrow stays over the anchor, and the arrow on the straight edge of the bubble. */
function getTip({ x, width }: Frame, windowWidth: number, wanted = x + width / 2) {
  const half = Math.min(ARROW.width, width) / 2;
  const inset = MARGIN + RADIUS + ARROW.width / 2;
  return clamp(clamp(wanted, x + half, x + width - half), inset, windowWidth - inset);
}

export function TooltipBubble({
  anchor,
  pointAtX,
  placement,
  topAdjustment = 0,
  onPress,
  style,
  children,
}: TooltipBubbleProps) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [size, setSize] = useState<{ width: number; height: number }>();
  const { width, height } = size ?? { width: 0, height: 0 };

  const bottom = anchor.y + anchor.height;
  const distance = SPACING + ARROW.height;
  const space = { top: anchor.y - insets.top, bottom: window.height - insets.bottom - bottom };
  const other = placement === 'top' ? 'bottom' : 'top';
  const side =
    space[placement] < distance + height + MARGIN && space[other] > space[placement] ? other : placement;

  const tip = getTip(anchor, window.width, pointAtX);
  const left = clamp(tip - width / 2, MARGIN, window.width - MARGIN - width);
  const wantedTop = topAdjustment + (side === 'top' ? anchor.y - distance - height : bottom + distance);
  // Large letters may need more room than either side has. All of them are to be seen, if need be over the anchor.
  const top = clamp(wantedTop, insets.top + MARGIN, window.height - insets.bottom - MARGIN - height);

  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.root, { top, left, maxWidth: window.width - 2 * MARGIN }, !size && styles.unplaced]}
    >
      <View
        style={[
          styles.shadow,
          styles.arrow,
          { left: tip - left - SIDE / 2, [side === 'top' ? 'bottom' : 'top']: -SIDE / 2 },
        ]}
      />
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onPress}
        style={[styles.shadow, styles.bubble, style]}
      >
        {children}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { position: 'absolute' },
  unplaced: { opacity: 0 },
  shadow: {
    backgroundColor: colors.white,
    elevation: 5,
    shadowColor: colors.darkBlack,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
  },
  arrow: {
    position: 'absolute',
    width: SIDE,
    height: SIDE,
    transform: [{ scaleY: (2 * ARROW.height) / ARROW.width }, { rotate: '45deg' }],
  },
  bubble: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: RADIUS, cursor: 'auto' },
});
