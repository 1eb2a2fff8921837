import { RefreshControl as SystemRefreshControl } from 'react-native';
import type { RefreshControlPlatform } from './types';

/** Passes everything on: a scroll view hands itself to its refresh control as a child. */
export const RefreshControl: RefreshControlPlatform['RefreshControl'] = (props) => (
  <SystemRefreshControl {...props} />
);
