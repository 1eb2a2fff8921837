import type { ViewProps } from 'react-native';

export interface PullDownPanelProps extends ViewProps {
  /** Called after a swipe down that was long or fast enough. Without it, the panel can't be swiped. */
  onPullDown?: () => void;
}
