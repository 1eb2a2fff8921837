import { restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import type { BrightnessPlatform } from './types';

// One after the other, or what comes first might be done last.
let lastStep: Promise<unknown> = Promise.resolve();
const then = (step: () => Promise<unknown>) => {
  lastStep = lastStep.then(step).catch(() => {});
};

/** Only this app's window changes, which needs no permission. */
export const raiseBrightness: BrightnessPlatform['raiseBrightness'] = () => {
  then(() => setBrightnessAsync(1));
  return () => then(restoreSystemBrightnessAsync);
};
