import { Fragment, useSyncExternalStore } from 'react';
import { ScrollView } from 'react-native';
import type { KeyboardPlatform } from './types';

export const KeyboardProvider: KeyboardPlatform['KeyboardProvider'] = Fragment;

/** Browsers scroll the focused field into view themselves. */
export const KeyboardAwareScrollView: KeyboardPlatform['KeyboardAwareScrollView'] = ({
  bottomOffset: _bottomOffset,
  ...props
}) => <ScrollView {...props} />;

const listen = (onChange: () => void) => {
  globalThis.visualViewport?.addEventListener('resize', onChange);
  return () => globalThis.visualViewport?.removeEventListener('resize', onChange);
};

/** Nobody tells a page of the keyboard. It sees less of itself, though, and not because it is zoomed. */
function getKeyboardHeight() {
  const { height, scale } = globalThis.visualViewport ?? { height: innerHeight, scale: 1 };
  const hidden = Math.round(innerHeight - height * scale);
  // Toolbars of the browser come and go as well.
  return hidden > 100 ? hidden : 0;
}

export const useKeyboardHeight: KeyboardPlatform['useKeyboardHeight'] = () =>
  useSyncExternalStore(listen, getKeyboardHeight);
