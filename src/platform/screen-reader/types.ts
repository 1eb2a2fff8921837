import type { RefObject } from 'react';

export interface ScreenReaderPlatform {
  isScreenReaderEnabled: () => Promise<boolean>;
  /** Told of every change. Returns what removes the listener again. */
  addScreenReaderListener: (listener: (enabled: boolean) => void) => () => void;
  /** Speaks a text. */
  announce: (text: string) => void;
  /** Speaks an alert that has come up, on a phone: a browser does so by itself. */
  announceAlert: (text: string) => void;
  /** Says which screen has come. In a browser the screen has the focus, and its name. */
  announceScreen: (title: string) => void;
  /**
   * For an element whose name is read in place of the texts in it. A browser ignores a name without a role; a phone would
   * call a price an image.
   */
  roleForLabel: 'img' | undefined;
  /** Moves the reader's (and in a browser the keyboard's) focus to an element. */
  focusOn: (element: RefObject<unknown>) => void;
  /** Lets a reader begin at the title of a sheet that has opened. In a browser the sheet itself has the focus, and its name. */
  focusOnTitle: (title: RefObject<unknown>) => void;
  /**
   * For a screen that may be covered, by a sheet or by another screen. A phone's reader loses its place there, and would go
   * on at the top: this takes it back to what was pressed. In a browser, sheets and screens do so by themselves.
   */
  useRestoreFocus: (isCovered: boolean) => void;
  /**
   * Call it before what was pressed goes, can't be pressed any more, or is pushed away. What it returns lets a browser's
   * keyboard go on there, with what has come in its place, or with what came next. The second half of a double
   * tap doesn't press that, nor does a finger that pressed on while this took its time.
   */
  keepFocus: () => () => void;
  /**
   * Keeps a browser's keyboard from what stands beside an element that covers it, as fingers can't get there either.
   * Returns what undoes that, and puts the focus back where it was.
   */
  hideSiblings: (cover: RefObject<unknown>) => () => void;
}
