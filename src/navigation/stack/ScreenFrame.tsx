import type { ScreenFrameProps } from './ScreenFrameProps';

/** A phone moves its screen reader to the newest screen by itself. */
export const ScreenFrame = ({ children }: ScreenFrameProps) => children;
