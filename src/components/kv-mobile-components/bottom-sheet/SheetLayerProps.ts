import type { ReactNode } from 'react';

export interface SheetLayerProps {
  isOpen: boolean;
  /** The sheet's name for screen readers. */
  title?: string;
  children: ReactNode;
}
