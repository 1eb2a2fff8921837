import type { BrightnessPlatform } from './types';

/** A page can't change it. */
export const raiseBrightness: BrightnessPlatform['raiseBrightness'] = () => () => {};
