import { useEffect, useSyncExternalStore } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import type { KeyboardPlatform } from './types';

const choices = ['radio', 'checkbox', 'switch', 'tab', 'menuitem', 'option', 'combobox', 'search'];
const pressedBy: Partial<Record<string, string>> = {
  Enter: ':not(a)[role=link]',
  ' ': choices.map((role) => `:not(input)[role=${role}]`).join(),
};

/**
 * react-native-web leaves Enter on a link to the browser, which knows only links with an address, and presses with Space
 * only what is a button.
 */
function pressWithKeys(event: KeyboardEvent) {
  const { key, target, repeat } = event;
  const pressed = pressedBy[key];
  if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
  event.preventDefault();
  event.stopPropagation();
  if (!repeat) target.click();
}

export const isFocusOfKeys: KeyboardPlatform['isFocusOfKeys'] = ({ target }) =>
  target instanceof HTMLElement && target.matches(':focus-visible');

/** Browsers scroll what the Tab key has reached to the edge of its list, and there a bar may lie over it. */
function bringOutFromUnderBars(event: FocusEvent) {
  const { target } = event;
  if (!(target instanceof HTMLElement) || !isFocusOfKeys(event)) return;
  const { x, y, width, height } = target.getBoundingClientRect();
  const seen = document.elementFromPoint(x + width / 2, y + height / 2);
  const isCovered = seen && !seen.contains(target) && !target.parentElement?.contains(seen);
  if (isCovered) target.scrollIntoView({ block: 'center' });
}

export const KeyboardProvider: KeyboardPlatform['KeyboardProvider'] = ({ children }) => {
  useEffect(() => {
    document.addEventListener('keydown', pressWithKeys, true);
    document.addEventListener('focusin', bringOutFromUnderBars);
    return () => {
      document.removeEventListener('keydown', pressWithKeys, true);
      document.removeEventListener('focusin', bringOutFromUnderBars);
    };
  }, []);
  return children;
};

/** Browsers scroll the focused field into view themselves, and heed how far it has to stay from the edge. */
export const KeyboardAwareScrollView: KeyboardPlatform['KeyboardAwareScrollView'] = ({
  bottomOffset,
  style,
  ...props
}) => <ScrollView {...props} style={[{ scrollPaddingBottom: bottomOffset } as ViewStyle, style]} />;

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
