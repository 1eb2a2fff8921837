import type { ArrowKeysPlatform } from './types';

/** A phone moves the keyboard focus by itself. */
export const arrowKeys: ArrowKeysPlatform['arrowKeys'] = () => ({});

/** Nobody moves a picture on a phone with a keyboard. */
export const pictureKeys: ArrowKeysPlatform['pictureKeys'] = () => ({});
