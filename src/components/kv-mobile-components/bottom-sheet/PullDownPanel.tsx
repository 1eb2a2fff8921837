import { View } from 'react-native';
import type { PullDownPanelProps } from './PullDownPanelProps';

/** On a phone, the stack navigator moves the whole card with the finger. */
export const PullDownPanel = ({ onPullDown: _onPullDown, ...props }: PullDownPanelProps) => (
  <View {...props} />
);
