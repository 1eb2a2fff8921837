export interface BrightnessPlatform {
  /** Makes the screen as bright as it gets. What it returns gives the customer's own brightness back. */
  raiseBrightness: () => () => void;
}
