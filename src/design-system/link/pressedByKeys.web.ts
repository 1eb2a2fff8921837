import type { KeyboardEvent } from 'react';

/** In a browser, a text that can be pressed is otherwise out of the keyboard's reach. */
export const pressedByKeys = (press: () => void) => ({
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key === 'Enter') press();
  },
});
