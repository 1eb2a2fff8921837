import type { HapticsPlatform } from './types';

/** Vibrate, pause, vibrate. */
const SUCCESS_MS = [40, 100, 40];

/** Some browsers can't vibrate, and none does before the first press. */
export const playSuccessHaptic: HapticsPlatform['playSuccessHaptic'] = () => {
  if (globalThis.navigator?.userActivation?.hasBeenActive) navigator.vibrate?.(SUCCESS_MS);
};
