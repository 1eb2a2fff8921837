/** Returns true when it has handled the press. Older listeners aren't called then. */
export type BackListener = () => boolean;

export interface BackPlatform {
  /** The newest listener is called first. Returns a function that removes the listener. */
  addBackListener: (listener: BackListener) => () => void;
  /**
   * Called when no listener has handled the press. When it returns false, there is no screen to go back to,
   * and the app is left.
   */
  setBackFallback: (goBack: BackListener) => void;
}
