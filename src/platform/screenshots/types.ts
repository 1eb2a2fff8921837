export interface ScreenshotsPlatform {
  /** Listens to the phone taking pictures of its screen. Returns what ends that. */
  addScreenshotListener: (listener: () => void) => () => void;
}
