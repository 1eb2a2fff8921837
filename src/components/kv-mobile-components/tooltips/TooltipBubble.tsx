import { type ReactNode, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '../colors/colors';
import type { Frame } from '../elements/AnchoredLayer';

/** From the anchor to the tip of the arrow. */
const SPACING = 6;
const ARROW = { width: 22, height: 12 };
/** The arrow is a square that stands on its corner, half of it behind the bubble. */
const SIDE = ARROW.width / Math.SQRT2;
const MARGIN = 16;
const RADIUS = 4;
/** With less room than this on its side, the bubble opens on the other one. */
const ENOUGH = 120;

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
  const [width, setWidth] = useState<number>();

  const bottom = anchor.y + anchor.height;
  const room = { top: anchor.y, bottom: window.height - bottom };
  const other = placement === 'top' ? 'bottom' : 'top';
  const side = room[placement] < ENOUGH && room[other] > room[placement] ? other : placement;

  const tip = getTip(anchor, window.width, pointAtX);
  const left = clamp(tip - (width ?? 0) / 2, MARGIN, window.width - MARGIN - (width ?? 0));
  const distance = SPACING + ARROW.height;
  const edge =
    side === 'top'
      ? { bottom: window.height - anchor.y + distance - topAdjustment }
      : { top: bottom + distance + topAdjustment };

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.root, edge, { left, maxWidth: window.width - 2 * MARGIN }, !width && styles.unplaced]}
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
