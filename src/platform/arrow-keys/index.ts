import type { ArrowKeysPlatform } from './types';

/** A phone moves the focus of its keyboard itself. */
export const arrowKeys: ArrowKeysPlatform['arrowKeys'] = () => ({});
