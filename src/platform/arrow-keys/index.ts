import type { ArrowKeysPlatform } from './types';

/** A phone moves the focus of its keyboard itself. */
export const arrowKeys: ArrowKeysPlatform['arrowKeys'] = () => ({});

/** Nor does anybody look at a picture on a phone with its keys. */
export const pictureKeys: ArrowKeysPlatform['pictureKeys'] = () => ({});
