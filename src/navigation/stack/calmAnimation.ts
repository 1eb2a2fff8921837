import type { StackNavigationOptions } from '@react-navigation/stack';
import { isMotionReduced } from '@/platform/motion';

/** The animation of a stack's screens; none for customers who have asked the system for little motion. */
export const calmAnimation = (
  animation?: StackNavigationOptions['animation'],
): StackNavigationOptions['animation'] => (isMotionReduced() ? 'none' : animation);
