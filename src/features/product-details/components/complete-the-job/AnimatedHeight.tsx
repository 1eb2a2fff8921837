import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { clipping } from '@/platform/clipping';

const DURATION_MS = 500;

/** Animates the height when the content grows or shrinks. */
export function AnimatedHeight({ children, testID }: { children: ReactNode; testID?: string }) {
  const height = useSharedValue<number | null>(null);
  const animatedStyle = useAnimatedStyle(() => (height.value === null ? {} : { height: height.value }));
  return (
    <Animated.View testID={testID} style={[clipping, animatedStyle]}>
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          const isFirst = height.get() === null;
          height.set(isFirst ? layout.height : withTiming(layout.height, { duration: DURATION_MS }));
        }}
      >
        {children}
      </View>
    </Animated.View>
  );
}
