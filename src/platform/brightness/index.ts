import { restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import type { BrightnessPlatform } from './types';

// Calls run one after another, as Android may finish them in another order.
let lastCall: Promise<unknown> = Promise.resolve();
const enqueue = (call: () => Promise<unknown>) => {
  lastCall = lastCall.then(call).catch(() => {});
};

/** Changes only the app's own window, which needs no permission. */
export const raiseBrightness: BrightnessPlatform['raiseBrightness'] = () => {
  enqueue(() => setBrightnessAsync(1));
  return () => enqueue(restoreSystemBrightnessAsync);
};
