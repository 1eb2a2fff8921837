import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { colors } from '@/components/kv-mobile-components';
import { Body, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import type { ScreenNavigation } from '@/navigation/leaveScreen';
import AlertBackButton from './AlertBackButton';

interface Navigation extends ScreenNavigation {
  setOptions: (options: StackNavigationOptions) => void;
}

/** Puts "Save" above a form, and asks before anybody leaves it. */
export function useFormHeader(navigation: Navigation, save: () => void, isSaving: boolean) {
  const showHeader = useEffectEvent(() =>
    navigation.setOptions({
      // A swipe would leave without the question.
      gestureEnabled: false,
      headerLeft: () => <AlertBackButton navigation={navigation} isSaving={isSaving} />,
      headerRight: () => (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Save"
          disabled={isSaving}
          onPress={save}
          style={styles.save}
        >
          <Body size={1} maxFontSizeMultiplier={MAX_FONT_SCALE} color={colors.orange2}>
            Save
          </Body>
        </TouchableOpacity>
      ),
    }),
  );
  useLayoutEffect(() => showHeader(), [navigation, isSaving]);
}

const styles = StyleSheet.create({
  save: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
