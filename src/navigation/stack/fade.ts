import type { StackNavigationOptions } from '@react-navigation/stack';

/**
 * A screen that fades in and out where it stands. It says so of its place, too: a phone leaves a screen where it was last
 * moved, as by another one that had covered it, until something else moves it.
 */
export const fade: StackNavigationOptions = {
  cardStyleInterpolator: ({ current: { progress } }) => ({
    cardStyle: {
      opacity: progress,
      transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 1] }) }],
    },
  }),
};
