import type { BottomSheetBackgroundProps, BottomSheetProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { colors } from '../colors/colors';

const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[style, styles.background]} />
);

/** What the sheets have in common, for the widget that draws them. */
export const sheetSettings = {
  enableOverDrag: false,
  enablePanDownToClose: true,
  // How a phone moves its sheets. In a browser the widget would take a spring, which jumps to its end when a finger
  // lets go while it still moves the other way.
  animationConfigs: { duration: 250, easing: Easing.out(Easing.exp) },
  // The widget would call the whole sheet a slider, and its background another one.
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
  backgroundComponent: Background,
} satisfies Partial<BottomSheetProps>;

const styles = StyleSheet.create({
  background: { borderRadius: 20, backgroundColor: colors.white },
});
