import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getSpinStyle, useAnimatedProgress } from '@/design-system/loader/useAnimatedProgress';
import { colors } from '../colors/colors';

const easing = Easing.inOut(Easing.ease);

/** A spinner: half a ring that turns once a second. */
export function CustomIndicator({ style }: { style?: StyleProp<ViewStyle> }) {
  const progress = useAnimatedProgress(0, 1000, easing);
  return (
    <Animated.View style={[styles.root, style, getSpinStyle(progress)]}>
      <Svg width={50} height={50} viewBox="0 0 50 50" fill={colors.orange2}>
        <Path d="M6.569 25.145a18.683 18.683 0 0 1 37.366 0h-4.068a14.615 14.615 0 0 0-29.23 0z" />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // As narrow as the drawing, or it would rotate around the center of its parent.
  root: { alignSelf: 'center' },
});
