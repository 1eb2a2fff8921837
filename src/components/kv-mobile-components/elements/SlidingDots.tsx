import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colors } from '../colors/colors';

const SIZE = 8;

interface SlidingDotsProps {
  count: number;
  /** The scroll offset of the pages. */
  offset: SharedValue<number>;
  pageWidth: number;
  /** Between the dots. */
  gap?: number;
  /** The color of the sliding dot. */
  color: string;
  /** The color of the other dots, which have a gray border. */
  restColor?: string;
}

/** One dot for each page. The colored one follows the scroll position. */
export function SlidingDots({
  count,
  offset,
  pageWidth,
  gap = SIZE,
  color,
  restColor = colors.gray3,
}: SlidingDotsProps) {
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: (offset.value / pageWidth) * (SIZE + gap) }],
  }));
  return (
    <View aria-hidden testID="sliding-dot" style={[styles.row, { gap }]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, { backgroundColor: restColor }]} />
      ))}
      <Animated.View
        style={[styles.dot, styles.active, { borderColor: color, backgroundColor: color }, position]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center' },
  dot: { width: SIZE, height: SIZE, borderWidth: 1, borderColor: colors.gray3, borderRadius: SIZE / 2 },
  active: { position: 'absolute', left: 0 },
});
