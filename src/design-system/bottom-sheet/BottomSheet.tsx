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

/** Shows the sheets that are opened from code, above everything inside it. */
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

// The animation that the library uses on phones. In a browser its default is a spring, which jumps when a finger lets go.
const animationConfigs = { duration: 250, easing: Easing.out(Easing.exp) };

const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

/** Hidden from screen readers. The library would announce the handle as a slider, which a screen reader can't move. */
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
  /** Opens and closes the sheet from code. */
  ref?: Ref<Sheet>;
}

/**
 * A sheet that slides in from the bottom edge. Without `snapPoints` it has the height of its content, a `BottomSheetView`.
 */
export function BottomSheet(props: BottomSheetProps) {
  const styles = useStyles(sheet);
  return (
    <Sheet
      // The library would announce the whole sheet as a slider, and its background as another one.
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
