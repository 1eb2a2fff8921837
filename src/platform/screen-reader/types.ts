import type { RefObject } from 'react';

export interface ScreenReaderPlatform {
  isScreenReaderEnabled: () => Promise<boolean>;
  /** Told of every change. Returns what removes the listener again. */
  addScreenReaderListener: (listener: (enabled: boolean) => void) => () => void;
  /** Speaks a text. */
  announce: (text: string) => void;
  /** Moves the reader's (and in a browser the keyboard's) focus to an element. */
  focusOn: (element: RefObject<unknown>) => void;
}
