import type { BrightnessPlatform } from './types';

/** A page can't change the brightness. */
export const raiseBrightness: BrightnessPlatform['raiseBrightness'] = () => () => {};
