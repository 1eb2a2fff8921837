import type { ComponentType, ReactNode } from 'react';

export interface DoubleTapPlatform {
  /** Goes around the whole app, and keeps from it what `isSecondHalf` says. */
  DoubleTapGuard: ComponentType<{ children: ReactNode }>;
}
