import type { ViewProps } from 'react-native';

export interface PullDownPanelProps extends ViewProps {
  /** Called when the panel has been pulled down far or fast enough. Without it, it can't be pulled. */
  onPullDown?: () => void;
}
