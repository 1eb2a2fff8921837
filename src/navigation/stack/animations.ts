import type {
  StackCardInterpolatedStyle,
  StackCardInterpolationProps,
  StackNavigationOptions,
} from '@react-navigation/stack';
import { Animated } from 'react-native';
import { isMotionReduced } from '@/platform/motion';

/** No animation if the system's setting for reduced motion is on. */
export const withReducedMotion = (
  animation?: StackNavigationOptions['animation'],
): StackNavigationOptions['animation'] => (isMotionReduced() ? 'none' : animation);

/**
 * Fades a screen in and out. The transform changes nothing but is needed: on a phone, a screen that another animation has
 * moved would stay in that place.
 */
export const fade: StackNavigationOptions = {
  cardStyleInterpolator: ({ current: { progress } }) => ({
    cardStyle: {
      opacity: progress,
      transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 1] }) }],
    },
  }),
};

const TOP_OFFSET = 10;
const CORNER_RADIUS = 10;

/** Slides a card up while the one below shrinks a little, gets round corners and becomes darker. */
export function modalScreenCardInterpolator({
  index,
  current,
  next,
  inverted,
  layouts: { screen },
  insets,
}: StackCardInterpolationProps): StackCardInterpolatedStyle {
  const isLandscape = screen.width > screen.height;
  const topOffset = isLandscape ? 0 : TOP_OFFSET;
  const aspectRatio = screen.height / screen.width;
  const isFirst = index === 0;

  const clamp = ({ progress }: typeof current) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  const progress = Animated.add(clamp(current), next ? clamp(next) : 0);

  const translateY = Animated.multiply(
    progress.interpolate({
      inputRange: [0, 1, 2],
      outputRange: [
        screen.height,
        isFirst ? 0 : topOffset,
        (isFirst ? insets.top : 0) - topOffset * aspectRatio,
      ],
    }),
    inverted,
  );
  const scale = isLandscape
    ? 1
    : progress.interpolate({
        inputRange: [0, 1, 2],
        outputRange: [1, 1, screen.width ? 1 - (topOffset * 2) / screen.width : 1],
      });
  const firstRadius = progress.interpolate({
    inputRange: [0, 1, 1.0001, 2],
    outputRange: [0, 0, 0, CORNER_RADIUS],
  });
  const radius = isLandscape ? 0 : isFirst ? firstRadius : CORNER_RADIUS;

  return {
    cardStyle: {
      overflow: 'hidden',
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      marginTop: isFirst ? 0 : insets.top,
      marginBottom: isFirst ? 0 : topOffset,
      transform: [{ translateY }, { scale }],
    },
    overlayStyle: { opacity: progress.interpolate({ inputRange: [0, 2], outputRange: [0, 0.6] }) },
  };
}
