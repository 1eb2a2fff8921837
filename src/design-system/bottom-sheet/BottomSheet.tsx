import Sheet, { type BottomSheetProps as SheetProps } from '@gorhom/bottom-sheet';
import { createStyles, useStyles } from '../theme/styles';

const sheet = createStyles((theme) => ({
  background: { backgroundColor: theme['color-background'], borderWidth: 1, borderColor: theme['color-300'] },
  handle: { backgroundColor: theme['color-400'] },
}));

export type BottomSheetProps = SheetProps;

/** Slides in from the bottom edge. Without `snapPoints` it is as high as its content, a `BottomSheetView`. */
export function BottomSheet(props: BottomSheetProps) {
  const styles = useStyles(sheet);
  return (
    <Sheet
      // Else a screen reader takes the whole sheet for one element.
      accessible={false}
      backgroundStyle={styles.background}
      handleIndicatorStyle={styles.handle}
      enableDynamicSizing={!props.snapPoints}
      {...props}
    />
  );
}
