/*
 * Puts the back and "Save" buttons of a form into the navigation header and guards the other ways
 * out. One effect sets the header options again when saving starts or ends, and another listens
 * for presses on the tab. Both ways out use the question from AlertBackButton, and both do nothing
 * while the form is being saved.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { colors } from '@/components/kv-mobile-components';
import { Body, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import type { ScreenNavigation } from '@/navigation/leaveScreen';
import AlertBackButton, { backButtonAlert } from './AlertBackButton';

type Navigation = ScreenNavigation &
  Pick<StackNavigationProp<ParamListBase>, 'getParent' | 'popToTop' | 'setOptions'>;

/** Adds a "Save" button to the header, and asks before the customer leaves the form. */
export function useFormHeader(navigation: Navigation, save: () => void, isSaving: boolean) {
  const showHeader = useEffectEvent(() =>
    navigation.setOptions({
      // A swipe back would skip the question.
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
  // The header keeps the values from the render in which this last ran. A new save function alone
  // doesn't run it again, so save has to read the form's current values when it's pressed.
  useLayoutEffect(() => showHeader(), [navigation, isSaving]);

  // A press on the current tab returns to the first screen of the tab.
  useEffect(
    () =>
      navigation.getParent<BottomTabNavigationProp<ParamListBase>>()?.addListener('tabPress', (event) => {
        // If another screen has the focus, the press keeps its normal effect, such as switching to
        // this tab.
        if (!navigation.isFocused()) return;
        // Has to come before the question, or the tab would return to its first screen at once.
        // During saving the press is swallowed without a question.
        event.preventDefault();
        if (!isSaving) backButtonAlert(navigation, navigation.popToTop);
      }),
    [navigation, isSaving],
  );
}

const styles = StyleSheet.create({
  save: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
