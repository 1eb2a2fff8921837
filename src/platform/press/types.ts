import type { ComponentType, ReactNode } from 'react';

/**
 * Presses come twice, as double taps do; late and several at once, from a busy phone; and upon something that has just taken
 * another's place. `doubleTap.ts` knows which ones to ignore. `docs/map.md` says under "Presses" what is left to others.
 */
export interface PressPlatform {
  /** Goes around the whole app, and keeps from it each tap of which `registerTap` says so. */
  PressGuard: ComponentType<{ children: ReactNode }>;
  /**
   * For what sends, saves or checks. A busy phone hands the last letter, or the last choice, over together with the press
   * that follows. The action would be that of the drawing before, and not know it: so it waits until that is drawn.
   */
  useActionAfterRender: <Event extends { persist: () => void } | void>(
    action?: (event: Event) => void,
  ) => ((event: Event) => void) | undefined;
  /**
   * Gives the value, but while the customer presses somewhere the one from before. A press on a button takes the focus
   * from a field first: a message that comes or goes by that would push the button away under the finger. Once it has come,
   * the second half of a double tap is ignored: it would hit what lies there now.
   */
  useValueAfterPress: <Value>(value: Value) => Value;
}
