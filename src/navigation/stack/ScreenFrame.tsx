import type { ReactNode } from 'react';

/** A phone moves its screen reader to the newest screen by itself. */
export const ScreenFrame = ({ children }: { children: ReactNode }) => children;
