import Sheet, { type BottomSheetProps as SheetProps } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { Easing } from 'react-native-reanimated';
import { createStyles, useStyles } from '../theme/styles';

const sheet = createStyles((theme) => ({
  background: { backgroundColor: theme['color-background'], borderWidth: 1, borderColor: theme['color-300'] },
  handle: { backgroundColor: theme['color-400'] },
}));

// How a phone moves it. In a browser the widget would take a spring, which jumps when a finger lets go.
const animationConfigs = { duration: 250, easing: Easing.out(Easing.exp) };

export interface BottomSheetProps extends SheetProps {
  /** Opens and closes it from code. */
  ref?: Ref<Sheet>;
}

/** Slides in from the bottom edge. Without `snapPoints` it is as high as its content, a `BottomSheetView`. */
export function BottomSheet(props: BottomSheetProps) {
  const styles = useStyles(sheet);
  return (
    <Sheet
      // Else a screen reader takes the whole sheet for one element.
      accessible={false}
      animationConfigs={animationConfigs}
      backgroundStyle={styles.background}
      handleIndicatorStyle={styles.handle}
      enableDynamicSizing={!props.snapPoints}
      {...props}
    />
  );
}
