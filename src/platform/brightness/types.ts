export interface BrightnessPlatform {
  /** Sets the highest brightness. Returns a function that restores the customer's own. */
  raiseBrightness: () => () => void;
}
