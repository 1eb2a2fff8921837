import type { HapticsPlatform } from './types';

/** A short buzz, a pause, and another. */
const SUCCESS_MS = [40, 100, 40];

/** Some browsers have no such function, and none obeys before the first press. */
export const playSuccessHaptic: HapticsPlatform['playSuccessHaptic'] = () => {
  if (globalThis.navigator?.userActivation?.hasBeenActive) navigator.vibrate?.(SUCCESS_MS);
};
