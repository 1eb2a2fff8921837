/*
 * Draws a row of grey dots and, over it, a coloured dot whose position follows a shared scroll
 * offset.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components/colors/colors';

const SIZE = 8;
/**
 * The distance between the left edges of two dots: 8 for the dot and 8 for the gap.
 */
const STEP = SIZE * 2;

interface SlidingDotsProps {
  count: number;
  /** How far the pages have been scrolled. */
  offset: SharedValue<number>;
  pageWidth: number;
  color: string;
}

/** One dot for each page. The coloured one slides along with the finger. */
export function SlidingDots({ count, offset, pageWidth, color }: SlidingDotsProps) {
  // Moves one step per page. An offset of 600 with pages of 400 gives 1.5 × 16 = 24, halfway
  // between the second and third dots. The page width must not be zero.
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: (offset.value / pageWidth) * STEP }],
  }));
  return (
    <View aria-hidden testID="sliding-dot" style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={styles.dot} />
      ))}
      <Animated.View style={[styles.dot, styles.active, { backgroundColor: color }, position]} />
    </View>
  );
}

/**
 * The active dot is positioned absolutely, so it takes no place in the row and starts on the first
 * dot.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: STEP - SIZE },
  dot: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: colors.gray3 },
  active: { position: 'absolute', left: 0 },
});
