import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';

/** A part of the picker that comes and goes in motion, but not with the picker: it would fly over the next screen. */
export const SlidingPart = ({ exiting, ...part }: ComponentProps<typeof Animated.View>) => (
  <Animated.View exiting={useIsFocused() ? exiting : undefined} {...part} />
);
