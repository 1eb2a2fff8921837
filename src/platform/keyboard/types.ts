import type { ComponentType, ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps, TextInput } from 'react-native';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** How far above the keyboard the focused field comes to stand. */
  bottomOffset?: number;
}

export interface KeyboardPlatform {
  /** Goes around the whole app: without it, nothing here hears of the keyboard, and in a browser keys press less. */
  KeyboardProvider: ComponentType<{ children: ReactNode }>;
  /** Scrolls the focused field out from under the keyboard. */
  KeyboardAwareScrollView: ComponentType<KeyboardAwareScrollViewProps>;
  /** Whether it was a key that has brought the focus to where this event comes from, and no press. */
  isKeyboardFocus: (event: { target: unknown }) => boolean;
  /** Gives a field the focus and the keyboard, also when the Back key has put that away. */
  openKeyboard: (input: TextInput | null | undefined) => void;
  /** The field that has the focus. */
  getFocusedField: () => { blur: () => void } | null;
  /** How much of the window the keyboard covers, in full as soon as it begins to rise. */
  useKeyboardHeight: () => number;
  /** One that floats, or has made room for real keys or for dictation, is shown and covers nothing. */
  useIsKeyboardShown: () => boolean;
}
