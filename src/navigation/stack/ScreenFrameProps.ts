import type { ReactNode } from 'react';

export interface ScreenFrameProps {
  /** Read by a screen reader when the screen opens. */
  title: string;
  children: ReactNode;
}
