import type { RefObject } from 'react';

export interface ScreenReaderPlatform {
  isScreenReaderEnabled: () => Promise<boolean>;
  /** Returns a function that removes the listener. */
  addScreenReaderListener: (listener: (enabled: boolean) => void) => () => void;
  announce: (text: string) => void;
  /** Speaks an alert on a phone. A browser does this by itself. */
  announceAlert: (text: string) => void;
  /** Speaks the title of a new screen. In a browser the screen gets the focus instead, and its title is read. */
  announceScreen: (title: string) => void;
  /**
   * The role of an element whose `aria-label` replaces the texts in it. Browsers ignore the label of an element without
   * a role. A phone would call a price an image.
   */
  roleForLabel: 'img' | undefined;
  /** Moves the screen reader's focus to an element, and in a browser also the keyboard's. */
  focusOn: (element: RefObject<unknown>) => void;
  /** Moves a phone's screen reader to the title of an open sheet. In a browser the sheet itself gets the focus. */
  focusOnTitle: (title: RefObject<unknown>) => void;
  /**
   * For a screen that a sheet or another screen may cover. A phone's screen reader then loses its position and would
   * start at the top. This moves it back to the pressed element. In a browser, sheets and screens do so themselves.
   */
  useRestoreFocus: (isCovered: boolean) => void;
  /**
   * Call this before the pressed element disappears, is disabled or moves, and call the returned function afterwards.
   * It moves a browser's keyboard focus to the element in its place, or to the next one. A second tap, or further taps
   * during a delay, don't press that element.
   */
  keepFocus: () => () => void;
  /**
   * Keeps a browser's keyboard focus out of the siblings that an element covers. Returns a function that undoes this
   * and restores the focus.
   */
  hideSiblings: (cover: RefObject<unknown>) => () => void;
}
