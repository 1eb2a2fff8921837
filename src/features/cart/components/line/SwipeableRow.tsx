/*
 * Lets a row be swiped to the left, which uncovers a red area with a trash icon. The row removes
 * nothing itself: when it is about to open, it calls `onRemove` and hands over a function that
 * closes it again, for a parent that keeps the item.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';
import { TrashIcon } from '@/features/fulfillment/components/cart-buttons/icons';

/** The trash icon wobbles four times while the swipe crosses its second half. */
function generateShakeRanges() {
  // Radians, spread over a progress of 0.5 to 0.95 in steps of 0.05. Both ends are 0, so that the
  // icon stands upright before and after.
  const angles = [0, 0.2, -0.2, 0.2, -0.2, 0.2, -0.2, 0.2, -0.2, 0];
  return { progress: angles.map((_, index) => 0.5 + index * 0.05), angles };
}
const shake = generateShakeRanges();

function Bin({ progress, threshold }: { progress: SharedValue<number>; threshold: number }) {
  const move = useAnimatedStyle(() => {
    // An overshooting swipe takes the progress past 1, where the icon has to stop. With a
    // threshold of 180, half the way puts it at 20 - 0.5 * 200 = -80.
    const share = Math.min(progress.get(), 1);
    return {
      transform: [
        { translateX: interpolate(share, [0, 1], [20, -threshold]) },
        { rotate: `${interpolate(share, shake.progress, shake.angles, 'clamp')}rad` },
      ],
    };
  });
  return (
    <View style={styles.actions} aria-hidden>
      <Animated.View style={move}>
        <TrashIcon color={colors.white} width={25} height={25} />
      </Animated.View>
    </View>
  );
}

interface SwipeableRowProps {
  /** `slideBack` moves the row back. */
  onRemove: (slideBack: () => void) => void;
  children: ReactNode;
}

/** A row that is removed by a swipe to the left. */
export function SwipeableRow({ onRemove, children }: SwipeableRowProps) {
  const row = useRef<SwipeableMethods>(null);
  // A window 392 wide gives 180: the distance that opens the row, and where the icon stops.
  const threshold = (useWindowDimensions().width - 32) / 2;
  return (
    <Swipeable
      ref={row}
      rightThreshold={threshold}
      overshootRight
      onSwipeableWillOpen={() => onRemove(() => row.current?.close())}
      renderRightActions={(progress) => <Bin progress={progress} threshold={threshold} />}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  actions: {
    flex: 1,
    alignItems: 'flex-end',
    justifyContent: 'center',
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: colors.red2,
  },
});
