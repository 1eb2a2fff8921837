export interface HapticsPlatform {
  /** Vibrates to confirm a success, if the device can and the customer hasn't switched vibration off. */
  playSuccessHaptic: () => void;
}
