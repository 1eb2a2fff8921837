export interface MotionPlatform {
  /** Goes into `useNativeDriver`: a phone moves things in the thread that draws them, a browser has only one. */
  hasNativeDriver: boolean;
  /** Whether the customer has asked the system for little motion. */
  isMotionReduced: () => boolean;
}
