import type { StackNavigationOptions } from '@react-navigation/stack';
import type { Screen, ScreenProps, SheetFrameSettings } from './types';

type SheetEntry = SheetFrameSettings & { options?: StackNavigationOptions };

/** Most of a sheet's frame is the gesture handling, which nothing needs at the start. */
const loadFrame = () =>
  import('@/components/kv-mobile-components/bottom-sheet/BottomSheetWrapper').then(
    (it) => it.BottomSheetWrapper,
  );

/** Loads a route's screen together with the frame that makes it a sheet. What the entry leaves out is as usual. */
export async function loadSheet(loadContent: () => Promise<Screen>, entry: SheetEntry): Promise<Screen> {
  const [BottomSheetWrapper, Content] = await Promise.all([loadFrame(), loadContent()]);
  return function Sheet(props: ScreenProps) {
    return (
      <BottomSheetWrapper
        navigation={props.navigation}
        closeIconAccessibilityName={entry.closeIconAccessibilityName}
        isKeyboardAware={entry.isKeyboardAware}
        hideCloseButton={entry.hideCloseButton}
        hardwareBackEnabled={entry.hardwareBackEnabled}
        showPanelHandle={entry.showPanelHandle}
        xIconColor={entry.xIconColor}
        gestureEnabled={entry.options?.gestureEnabled}
      >
        <Content {...props} />
      </BottomSheetWrapper>
    );
  };
}
