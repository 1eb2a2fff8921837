import type { HostInstance } from 'react-native';

/** The element that was last pressed by a screen reader, a switch or a key. These send a click without a touch. */
export const lastClick: { target?: HostInstance } = {};
