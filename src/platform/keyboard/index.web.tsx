import { useEffect, useSyncExternalStore } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import { addKeyboardSupport, hasKeyboardFocus } from './addKeyboardSupport';
import type { KeyboardPlatform } from './types';

export const isKeyboardFocus: KeyboardPlatform['isKeyboardFocus'] = ({ target }) => hasKeyboardFocus(target);

export const KeyboardProvider: KeyboardPlatform['KeyboardProvider'] = ({ children }) => {
  useEffect(addKeyboardSupport, []);
  return children;
};

export const openKeyboard: KeyboardPlatform['openKeyboard'] = (input) => input?.focus();

export const getFocusedField: KeyboardPlatform['getFocusedField'] = () =>
  document.querySelector<HTMLElement>(':is(input, textarea):focus');

/** Browsers scroll a focused field into view themselves, and keep this distance from the edge. */
export const KeyboardAwareScrollView: KeyboardPlatform['KeyboardAwareScrollView'] = ({
  bottomOffset,
  style,
  ...props
}) => <ScrollView {...props} style={[{ scrollPaddingBottom: bottomOffset } as ViewStyle, style]} />;

const listen = (onChange: () => void) => {
  globalThis.visualViewport?.addEventListener('resize', onChange);
  return () => globalThis.visualViewport?.removeEventListener('resize', onChange);
};

/** A page gets no event for the keyboard. But the visible part of the page gets smaller without a change of zoom. */
function getKeyboardHeight() {
  const { height, scale } = globalThis.visualViewport ?? { height: innerHeight, scale: 1 };
  const hidden = Math.round(innerHeight - height * scale);
  // Smaller changes come from the browser's toolbars.
  return hidden > 100 ? hidden : 0;
}

export const useKeyboardHeight: KeyboardPlatform['useKeyboardHeight'] = () =>
  useSyncExternalStore(listen, getKeyboardHeight);

export const useIsKeyboardShown: KeyboardPlatform['useIsKeyboardShown'] = () => useKeyboardHeight() > 0;
