export interface MotionPlatform {
  /** The value for `useNativeDriver`. A phone can animate outside of the JavaScript thread; a browser can't. */
  hasNativeDriver: boolean;
  /** Whether the system's setting to reduce motion is on. */
  isMotionReduced: () => boolean;
}
