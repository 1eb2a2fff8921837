import Sheet, {
  BottomSheetHandle,
  type BottomSheetHandleProps,
  type BottomSheetBackgroundProps,
  type BottomSheetProps as SheetProps,
} from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { createStyles, useStyles } from '../theme/styles';

/** Hosts the sheets that are opened from code, above everything it goes around. */
export { BottomSheetModalProvider as BottomSheetProvider } from '@gorhom/bottom-sheet';

const sheet = createStyles((theme) => ({
  background: {
    backgroundColor: theme['color-background'],
    borderWidth: 1,
    borderColor: theme['color-300'],
    borderRadius: theme['unit-4'],
  },
  handle: { backgroundColor: theme['color-400'] },
}));

// How a phone moves it. In a browser the widget would take a spring, which jumps when a finger lets go.
const animationConfigs = { duration: 250, easing: Easing.out(Easing.exp) };

const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

/** Only for fingers. The widget would call it a slider, which a screen reader can't move. */
const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle
    {...props}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    accessibilityHint={null}
  />
);

export interface BottomSheetProps extends SheetProps {
  /** Opens and closes it from code. */
  ref?: Ref<Sheet>;
}

/** Slides in from the bottom edge. Without `snapPoints` it is as high as its content, a `BottomSheetView`. */
export function BottomSheet(props: BottomSheetProps) {
  const styles = useStyles(sheet);
  return (
    <Sheet
      // The widget would call the whole sheet a slider, and its background another one.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      backgroundComponent={Background}
      handleComponent={Handle}
      animationConfigs={animationConfigs}
      backgroundStyle={styles.background}
      handleIndicatorStyle={styles.handle}
      enableDynamicSizing={!props.snapPoints}
      {...props}
    />
  );
}
