import type { ComponentType, ReactNode } from 'react';

/**
 * Presses may come twice, late, several at once, or on an element that has only just appeared. `doubleTap.ts` decides
 * which ones to ignore. "Handle double taps" in `docs/map.md` says what screens have to do.
 */
export interface PressPlatform {
  /** Wraps the whole app and drops the taps that `registerTap` rejects. */
  PressGuard: ComponentType<{ children: ReactNode }>;
  /**
   * For actions that send, save or validate. A busy phone may deliver the last typed letter together with the next
   * press. The action then waits for the render, so that it has the latest state.
   */
  useActionAfterRender: <Event extends { persist: () => void } | void>(
    action?: (event: Event) => void,
  ) => ((event: Event) => void) | undefined;
  /**
   * Returns the value, but keeps the previous one while the customer presses. A press on a button first takes the focus
   * from a field. If a message appeared or disappeared then, the button would move away under the finger. After a
   * change, a second tap is ignored, as it would hit other content.
   */
  useValueAfterPress: <Value>(value: Value) => Value;
}
