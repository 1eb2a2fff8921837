export interface ScreenshotsPlatform {
  /** Listens to the phone taking pictures of its screen. Returns what ends that. */
  addScreenshotListener: (listener: () => void) => () => void;
  /** Also keeps the screen out of the picture that the phone itself takes of an app that is left. Returns what ends that. */
  preventScreenshots: () => () => void;
}
