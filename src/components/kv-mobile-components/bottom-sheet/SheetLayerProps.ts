import type { ReactNode } from 'react';

export interface SheetLayerProps {
  isOpen: boolean;
  /** What a screen reader calls the sheet. */
  title?: string;
  children: ReactNode;
}
