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

/** The distance between the anchor and the tip of the arrow. */
const SPACING = 6;
const ARROW = { width: 22, height: 12 };
/** The arrow is a rotated square. Half of it is behind the bubble. */
const SQUARE_SIZE = ARROW.width / Math.SQRT2;
/** The minimum distance between the bubble and the edges of the screen. */
const MARGIN = 12;
const RADIUS = 4;

interface TooltipBubbleProps {
  anchor: Frame;
  /** The x position of the arrow. Default: the middle of the anchor. */
  pointAtX?: number;
  placement: 'top' | 'bottom';
  /** Moves the bubble down by this distance, or up if it is negative. */
  topAdjustment?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(value, max));

/** Returns the x position of the arrow's tip. The arrow must point at the anchor, and not be at a round corner. */
function getTipX({ x, width }: Frame, windowWidth: number, preferredX = x + width / 2) {
  const halfArrow = Math.min(ARROW.width, width) / 2;
  const inset = MARGIN + RADIUS + ARROW.width / 2;
  return clamp(clamp(preferredX, x + halfArrow, x + width - halfArrow), inset, windowWidth - inset);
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
  const opposite = placement === 'top' ? 'bottom' : 'top';
  const isTooHigh = distance + height + MARGIN > space[placement];
  const side = isTooHigh && space[opposite] > space[placement] ? opposite : placement;

  const tipX = getTipX(anchor, window.width, pointAtX);
  const left = clamp(tipX - width / 2, MARGIN, window.width - MARGIN - width);
  const preferredTop = topAdjustment + (side === 'top' ? anchor.y - distance - height : bottom + distance);
  // With large text, neither side may have enough space. Then the bubble covers the anchor, so that all text is visible.
  const top = clamp(preferredTop, insets.top + MARGIN, window.height - insets.bottom - MARGIN - height);

  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.root, { top, left, maxWidth: window.width - 2 * MARGIN }, !size && styles.unmeasured]}
    >
      <View
        style={[
          styles.shadow,
          styles.arrow,
          { left: tipX - left - SQUARE_SIZE / 2, [side === 'top' ? 'bottom' : 'top']: -SQUARE_SIZE / 2 },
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
  unmeasured: { opacity: 0 },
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
    width: SQUARE_SIZE,
    height: SQUARE_SIZE,
    transform: [{ scaleY: (2 * ARROW.height) / ARROW.width }, { rotate: '45deg' }],
  },
  bubble: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: RADIUS, cursor: 'auto' },
});
