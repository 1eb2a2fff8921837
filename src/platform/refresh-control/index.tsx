import { RefreshControl as SystemRefreshControl } from 'react-native';
import type { RefreshControlPlatform } from './types';

/** Passes all props on, as a scroll view passes itself to its refresh control as a child. */
export const RefreshControl: RefreshControlPlatform['RefreshControl'] = (props) => (
  <SystemRefreshControl {...props} />
);
