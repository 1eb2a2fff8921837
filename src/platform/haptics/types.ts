export interface HapticsPlatform {
  /** Lets the device tell the hand that something has worked. Not every device can, and the customer may not want it. */
  playSuccessHaptic: () => void;
}
