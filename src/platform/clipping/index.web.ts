import type { ViewStyle } from 'react-native';

/** `hidden` would let the browser scroll to whatever gets the focus, and bring it back under the next press. */
export const clipping = { overflow: 'clip' } as unknown as Pick<ViewStyle, 'overflow'>;
