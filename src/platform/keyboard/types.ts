import type { ComponentType, ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps, TextInput } from 'react-native';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The distance between the focused field and the keyboard. */
  bottomOffset?: number;
}

export interface KeyboardPlatform {
  /**
   * Wraps the whole app. The rest of this module works only inside it. In a browser it also adds missing keyboard support.
   */
  KeyboardProvider: ComponentType<{ children: ReactNode }>;
  /** Keeps the focused field above the keyboard. */
  KeyboardAwareScrollView: ComponentType<KeyboardAwareScrollViewProps>;
  /** Whether a focus event comes from a keyboard and not from a press. */
  isKeyboardFocus: (event: { target: unknown }) => boolean;
  /** Focuses a field and shows the keyboard, even after the Back key has hidden it. */
  openKeyboard: (input: TextInput | null | undefined) => void;
  getFocusedField: () => { blur: () => void } | null;
  /** The height of the window that the keyboard covers. It has its final value as soon as the keyboard starts to rise. */
  useKeyboardHeight: () => number;
  /** Also true for a keyboard that covers nothing, such as a floating one or the bar for dictation. */
  useIsKeyboardShown: () => boolean;
}
