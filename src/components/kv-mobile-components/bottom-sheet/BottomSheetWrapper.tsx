import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useIsFocused,
} from '@react-navigation/native';
import type { StackCardInterpolatedStyle, StackCardInterpolationProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { Animated, Pressable, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { useNotificationInset } from '@/design-system/notification/notificationInsets';
import { useBackListener } from '@/platform/back/useBackListener';
import { colors } from '../colors/colors';
import { BottomSheetHeaderView, type BottomSheetHeaderViewProps } from './BottomSheetHeaderView';
import { PullDownPanel } from './PullDownPanel';

interface BottomSheetWrapperProps extends Omit<BottomSheetHeaderViewProps, 'onClosePress'> {
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack'>;
  children?: ReactNode;
  /** For a sheet with a text field: adds space for the keyboard. */
  isKeyboardAware?: boolean;
  /** Whether a press outside the sheet, or a swipe down, closes it. */
  gestureEnabled?: boolean;
  hardwareBackEnabled?: boolean;
}

/** Matches the overlay that dims the screen below. */
const DIMMED_STATUS_BAR = '#0000004D';

const dimStatusBar = () => {
  StatusBar.setTranslucent(false);
  StatusBar.setBackgroundColor(DIMMED_STATUS_BAR);
  return () => StatusBar.setBackgroundColor(colors.white);
};

function BottomSheetContainer({
  navigation,
  children,
  gestureEnabled = true,
  hardwareBackEnabled = true,
  showPanelHandle = true,
  ...header
}: Omit<BottomSheetWrapperProps, 'isKeyboardAware'>) {
  useFocusEffect(dimStatusBar);

  const isFocused = useIsFocused();
  useNotificationInset(isFocused ? Infinity : 0);
  const goBack = () => navigation.goBack();
  // A sheet that must stay open still handles Back, so that the screens below don't.
  useBackListener(() => {
    if (hardwareBackEnabled) goBack();
  }, isFocused);

  const handleClosePress = () => {
    goBack();
    trackEvent('Close(X) Interaction');
  };

  return (
    <View style={styles.card}>
      {gestureEnabled && (
        // Screen readers and keyboards use the close button or Back instead.
        <Pressable
          testID="bottom-sheet-pressable"
          accessible={false}
          aria-hidden
          tabIndex={-1}
          onPress={goBack}
          style={styles.above}
        />
      )}
      <PullDownPanel onPullDown={gestureEnabled ? goBack : undefined} style={styles.panel}>
        <BottomSheetHeaderView
          {...header}
          showPanelHandle={showPanelHandle}
          onClosePress={handleClosePress}
        />
        {children}
      </PullDownPanel>
    </View>
  );
}

/** The frame of every route that looks like a sheet. Closing it goes back. */
export const BottomSheetWrapper = ({ isKeyboardAware = false, ...sheet }: BottomSheetWrapperProps) =>
  isKeyboardAware ? (
    // A keyboard-aware scroll view would lift the sheet a second time.
    <ScrollView
      testID="keyboard-aware-scroll-view"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.fill}
    >
      <BottomSheetContainer {...sheet} />
    </ScrollView>
  ) : (
    <BottomSheetContainer {...sheet} />
  );

/** Slides a sheet route up from below the screen and dims the screen behind it. */
export function bottomSheetInterpolator({
  current,
  inverted,
  layouts: { screen },
}: StackCardInterpolationProps): StackCardInterpolatedStyle {
  const interpolate = (from: number, to: number) =>
    current.progress.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolate: 'clamp' });
  return {
    cardStyle: {
      overflow: 'hidden',
      // On a phone, the screen below keeps the opacity that an earlier animation gave it, so it is reset here.
      opacity: interpolate(1, 1),
      transform: [{ translateY: Animated.multiply(interpolate(screen.height, 0), inverted) }],
    },
    overlayStyle: { opacity: interpolate(0, 0.3) },
  };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { flex: 1, justifyContent: 'flex-end' },
  above: { flex: 1 },
  panel: {
    width: '100%',
    maxHeight: '90%',
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
});
