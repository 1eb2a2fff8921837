/*
 * A bottom sheet with a quantity wheel and a "Select" button. The wheel reports each value it
 * passes to a ref, and only the button hands the last one to `onValueChange` from the route
 * parameters. Closing the sheet in another way drops the choice.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/design-system';
import { MAX_LINE_QUANTITY } from '@/features/cart/state/cartRecords';
import type { RootRoutes } from '@/navigation/routes';
import { WheelPicker } from '../components/quantity/WheelPicker';

const createValues = (maxQuantity: number) => {
  // One more than the maximum, because the wheel starts at 0: a limit of 3 gives 0, 1, 2 and "Max
  // 3". A negative limit gives an empty list instead of an error for an invalid length.
  const count = Math.max(0, Math.min(maxQuantity, MAX_LINE_QUANTITY) + 1);
  return Array.from({ length: count }, (_, value) => ({
    value,
    label: value === count - 1 ? `Max ${value}` : String(value),
  }));
};

/** Lets the customer choose a quantity with a wheel. `onValueChange` receives it. */
export function QuantityCartButtonBottomSheet({
  route,
  navigation,
}: StackScreenProps<RootRoutes, 'QuantityCartButtonBottomSheet'>) {
  const { initialValue, maxQuantity = 10, onValueChange } = route.params;
  // A ref, because the value changes during the scroll and nothing displayed here depends on it;
  // state would render the wheel again at each row.
  const chosen = useRef(initialValue);
  const { bottom } = useSafeAreaInsets();
  const { height } = useSafeAreaFrame();

  /** Only a drag above the wheel closes the sheet. On the wheel, a drag turns the wheel. */
  const limitSheetGesture = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    navigation.setOptions({ gestureResponseDistance: height - layout.height });

  function select() {
    // An unchanged quantity closes the sheet without a call.
    if (chosen.current !== initialValue) onValueChange(chosen.current);
    navigation.goBack();
  }

  return (
    <View onLayout={limitSheetGesture} style={{ paddingBottom: bottom }}>
      <WheelPicker
        values={createValues(maxQuantity)}
        initialValue={initialValue}
        onChange={(value) => {
          chosen.current = value;
        }}
      />
      <Button size="large" onPress={select} style={styles.button} textStyle={styles.label}>
        Select
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { margin: 16, borderRadius: 30 },
  label: { fontSize: 16 },
});
