import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import { arrowKeys } from '@/platform/arrow-keys';
import { sheetSettings } from '../bottom-sheet/sheetSettings';
import { useSheetState } from '../bottom-sheet/useSheetState';
import { colors } from '../colors/colors';
import { useLayer } from '../elements/layers';
import { useAccessibilityFocus } from '../hooks/useAccessibilityFocus';
import { Subtitle } from '../typography';
import { MenuItem } from './MenuItem';

export interface MenuSettings {
  title?: string;
  menuOptions: readonly string[];
  /** The result of a press outside the menu. */
  cancelIndex: number;
}

interface MenuContentRootProps {
  menuSettings: MenuSettings;
  /**
   * Called with the selected index after the closing animation, or with null if the menu was swiped down. The caller
   * then unmounts the menu.
   */
  onMenuItemPress: (index: number | null) => void;
  /** This entry is red. */
  highlightedOption?: string;
  /** The test id of the area outside the menu. */
  testID?: string;
}

/** A list of options that slides up from the bottom. Must be inside a transparent `Modal`. */
export function MenuContentRoot({
  menuSettings: { title, menuOptions, cancelIndex },
  onMenuItemPress,
  highlightedOption,
  testID,
}: MenuContentRootProps) {
  const { bottom } = useSafeAreaInsets();
  const { height, fontScale } = useWindowDimensions();
  const chosen = useRef<number>(null);
  const { close, sheetProps } = useSheetState({
    opensAtOnce: true,
    onClose: () => onMenuItemPress(chosen.current),
  });
  const dimming = useAnimatedStyle(() => ({
    opacity: 0.45 * (1 + Math.min(sheetProps.animatedIndex.get(), 0)),
  }));

  const [menu, focusOnMenu] = useAccessibilityFocus();
  useEffect(focusOnMenu, [focusOnMenu]);

  // The first selection counts during the closing animation, unless it was "Cancel".
  const choose = (index: number) => {
    if (chosen.current === null || chosen.current === cancelIndex) chosen.current = index;
    close();
  };
  useLayer(() => choose(cancelIndex));

  return (
    <GestureHandlerRootView style={styles.root}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, dimming]} />
      <Pressable
        role="button"
        aria-label="Close menu"
        testID={testID}
        onPress={() => choose(cancelIndex)}
        style={StyleSheet.absoluteFill}
      />
      {/* As large as the screen, so that a browser doesn't scroll to the menu during its animation. */}
      <View
        ref={menu}
        role="menu"
        aria-label={title ?? 'Menu'}
        {...arrowKeys('menuitem')}
        style={styles.layer}
      >
        <BottomSheet
          {...sheetSettings}
          {...sheetProps}
          snapPoints={[Math.min(260 * fontScale, height * 0.8) + bottom]}
          handleIndicatorStyle={styles.handle}
        >
          <BottomSheetScrollView
            // See `PopupMenu`.
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ paddingBottom: 12 + bottom }}
          >
            {!!title && (
              <View style={styles.title}>
                <Subtitle size={2} bold color={colors.gray5} numberOfLines={1}>
                  {title}
                </Subtitle>
              </View>
            )}
            {menuOptions.map((option, index) => (
              <MenuItem
                key={option}
                text={option}
                highlighted={option === highlightedOption}
                onPress={() => choose(index)}
              />
            ))}
          </BottomSheetScrollView>
        </BottomSheet>
      </View>
    </GestureHandlerRootView>
  );
}

export default MenuContentRoot;

const styles = StyleSheet.create({
  root: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  ground: { backgroundColor: colors.darkBlack },
  handle: { width: 36, backgroundColor: colors.gray2 },
  title: { alignItems: 'flex-start', padding: 16 },
});
