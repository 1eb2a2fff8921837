import { useEffect, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';

export const ITEM_HEIGHT = 60;
/** Browsers don't report the end of a scroll, so it counts as ended after this time without a movement. */
const SCROLL_END_MS = 120;

export interface WheelValue {
  value: number;
  label: string;
}

interface WheelPickerItemProps {
  item: WheelValue;
  /** The index in the list, including the blank rows. */
  index: number;
  contentOffset: SharedValue<number>;
}

/** Large and clear in the middle of the wheel, smaller and paler above and below. */
export function WheelPickerItem({ item, index, contentOffset }: WheelPickerItemProps) {
  const animatedStyle = useAnimatedStyle(() => {
    const offsets = [index - 2, index - 1, index].map((row) => row * ITEM_HEIGHT);
    const scaleByDistance = (outer: number, middle: number) =>
      interpolate(contentOffset.value, offsets, [outer, middle, outer], 'clamp');
    return { opacity: scaleByDistance(0.25, 1), transform: [{ scale: scaleByDistance(1, 1.5) }] };
  });
  return (
    <View style={[styles.item, snapping.item]}>
      <Animated.View style={animatedStyle}>
        <Body style={styles.label}>{item.label}</Body>
      </Animated.View>
    </View>
  );
}

interface WheelPickerProps {
  values: readonly WheelValue[];
  initialValue: number;
  /** Called during the scroll, because the customer may press "Select" before the wheel stops. */
  onChange?: (value: number) => void;
}

/** A list whose middle row is the selected value. */
export function WheelPicker({ values, initialValue, onChange }: WheelPickerProps) {
  const initialIndex = values.findIndex(({ value }) => value === initialValue);
  // The cart may have more than is in stock. Then the wheel starts at its last value.
  const start = Math.max(0, initialIndex < 0 ? values.length - 1 : initialIndex);
  const contentOffset = useSharedValue(start * ITEM_HEIGHT);
  /** For screen readers. */
  const [restingValue, setRestingValue] = useState(initialValue);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(restTimer.current), []);

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    contentOffset.value = y;
    const row = values[Math.round(y / ITEM_HEIGHT)];
    if (!row) return;
    onChange?.(row.value);
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(setRestingValue, SCROLL_END_MS, row.value);
  }

  return (
    <View style={styles.wheel}>
      <FlatList
        data={[{ value: -1, label: '' }, ...values, { value: -2, label: '' }]}
        keyExtractor={({ value }) => String(value)}
        renderItem={({ item, index }) => (
          <WheelPickerItem item={item} index={index} contentOffset={contentOffset} />
        )}
        getItemLayout={(_data, index) => ({ length: ITEM_HEIGHT, offset: ITEM_HEIGHT * index, index })}
        initialScrollIndex={start}
        initialNumToRender={5}
        maxToRenderPerBatch={5}
        windowSize={7}
        snapToInterval={ITEM_HEIGHT}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        role="spinbutton"
        aria-label="Quantity"
        aria-valuenow={restingValue}
        tabIndex={0}
        style={snapping.list}
      />
      <View style={styles.band} />
    </View>
  );
}

/** These styles snap the wheel in a browser. Phones use `snapToInterval` and ignore them. */
const snapping = {
  list: { scrollSnapType: 'y mandatory' } as ViewStyle,
  item: { scrollSnapAlign: 'start' } as ViewStyle,
};

const styles = StyleSheet.create({
  wheel: { height: 3 * ITEM_HEIGHT, alignSelf: 'stretch' },
  item: { height: ITEM_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 16, fontWeight: '500', color: colors.darkBlack },
  band: {
    position: 'absolute',
    top: ITEM_HEIGHT,
    alignSelf: 'center',
    width: 80,
    height: ITEM_HEIGHT,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: colors.gray2,
    pointerEvents: 'none',
  },
});
