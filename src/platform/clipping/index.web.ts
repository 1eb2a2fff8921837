import type { ViewStyle } from 'react-native';

/** With `hidden`, the browser scrolls a focused element into view, and back at the next press, which then misses. */
export const clipping = { overflow: 'clip' } as unknown as Pick<ViewStyle, 'overflow'>;
