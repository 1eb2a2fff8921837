import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';

const HEIGHT = 60;
const MARGIN = 25;
const APPEAR_MS = 700;
const DISAPPEAR_MS = 500;

interface FloatingBottomPillProps {
  showPill: boolean;
  /** Called when the pill has disappeared, pressed or not. */
  onDismiss: () => void;
  onPress: () => void;
  /** How long the pill stays, in milliseconds. */
  timeout?: number;
  children: ReactNode;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** A button that appears over the page, and disappears after a while. */
export function FloatingBottomPill({ showPill, ...others }: FloatingBottomPillProps) {
  return showPill ? <Pill {...others} /> : null;
}

function Pill({
  onDismiss,
  onPress,
  timeout = 10_000,
  children,
  testID,
  style,
}: Omit<FloatingBottomPillProps, 'showPill'>) {
  const progress = useSharedValue(0);
  const [isLeaving, setIsLeaving] = useState(false);
  const dismiss = useEffectEvent(onDismiss);

  useEffect(() => {
    const duration = isLeaving ? DISAPPEAR_MS : APPEAR_MS;
    progress.value = withTiming(isLeaving ? 0 : 1, { duration });
    const timer = setTimeout(
      () => (isLeaving ? dismiss() : setIsLeaving(true)),
      isLeaving ? duration : duration + timeout,
    );
    return () => clearTimeout(timer);
  }, [isLeaving, progress, timeout]);

  const positionStyle = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: (1 - progress.value) * (HEIGHT + MARGIN) }],
  }));
  return (
    <Animated.View style={[styles.pill, positionStyle, style]}>
      <Pressable
        role="button"
        testID={testID}
        onPress={() => {
          setIsLeaving(true);
          onPress();
        }}
        style={styles.touchable}
      >
        {children}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    bottom: MARGIN,
    alignSelf: 'center',
    width: '90%',
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 6,
    elevation: 6,
  },
  touchable: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
  },
});
