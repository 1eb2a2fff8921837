import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';

/**
 * A view with entering and exiting animations. When the whole picker closes, the exiting animation is off: it would run
 * over the next screen.
 */
export const TransitionView = ({ exiting, ...part }: ComponentProps<typeof Animated.View>) => (
  <Animated.View exiting={useIsFocused() ? exiting : undefined} {...part} />
);
