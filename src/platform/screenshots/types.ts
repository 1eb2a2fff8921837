export interface ScreenshotsPlatform {
  /** Calls the listener after each screenshot. Returns a function that removes it. */
  addScreenshotListener: (listener: () => void) => () => void;
  /** Also hides the screen's picture in the list of recent apps. Returns a function that allows screenshots again. */
  preventScreenshots: () => () => void;
}
