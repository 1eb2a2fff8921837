import type { HostInstance } from 'react-native';

/** What was pressed last by a screen reader, a switch or a key: such a press comes as a click, without a touch. */
export const lastClick: { target?: HostInstance } = {};
