import { getBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import type { BrightnessPlatform } from './types';

// Steps follow each other, also when one barcode closes while the next one opens.
let lastStep: Promise<unknown> = Promise.resolve();
const then = (step: () => Promise<unknown>) => {
  lastStep = lastStep.then(step).catch(() => {});
};

export const raiseBrightness: BrightnessPlatform['raiseBrightness'] = () => {
  let isOver = false;
  let before: number | undefined;
  then(async () => {
    const level = await getBrightnessAsync();
    if (isOver) return;
    before = level;
    await setBrightnessAsync(1);
  });
  return () => {
    isOver = true;
    then(async () => {
      if (before !== undefined) await setBrightnessAsync(before);
    });
  };
};
