import type { ComponentType } from 'react';

export interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  colors?: string[];
  enabled?: boolean;
  progressViewOffset?: number;
}

export interface RefreshControlPlatform {
  /** For the `refreshControl` prop of a scroll view or list. */
  RefreshControl: ComponentType<RefreshControlProps>;
}
