import type { ReactNode } from 'react';

export interface ScreenFrameProps {
  /** What a screen reader says when the screen opens. */
  title: string;
  children: ReactNode;
}
