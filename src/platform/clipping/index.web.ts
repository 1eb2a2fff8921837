import type { ViewStyle } from 'react-native';

/**
 * With `hidden`, the browser may scroll the hidden content when an element in it gets the focus. At the next press it
 * scrolls back, and the press misses.
 */
export const clipping = { overflow: 'clip' } as unknown as Pick<ViewStyle, 'overflow'>;
