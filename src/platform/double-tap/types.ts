import type { ComponentType, ReactNode } from 'react';

export interface DoubleTapPlatform {
  /** Goes around the whole app, and keeps from it each tap of which `noteTap` says so. */
  DoubleTapGuard: ComponentType<{ children: ReactNode }>;
}
