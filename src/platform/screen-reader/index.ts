import { useEffect } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';
import { ignoreTapsUntilGone } from '../press/doubleTap';
import { lastClick } from './lastClick';
import type { ScreenReaderPlatform } from './types';

export const isScreenReaderEnabled: ScreenReaderPlatform['isScreenReaderEnabled'] = () =>
  AccessibilityInfo.isScreenReaderEnabled();

export const addScreenReaderListener: ScreenReaderPlatform['addScreenReaderListener'] = (listener) => {
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
  return () => subscription.remove();
};

export const announce: ScreenReaderPlatform['announce'] = (text) =>
  AccessibilityInfo.announceForAccessibility(text);

let screenTimer: ReturnType<typeof setTimeout>;

/** A navigator announces its title before the screen in it does. Only the last title is spoken. */
export const announceScreen: ScreenReaderPlatform['announceScreen'] = (title) => {
  clearTimeout(screenTimer);
  screenTimer = setTimeout(announce, 500, title);
};

const justSpoken = new Set<string>();

/** The same failure may show in many places. It is spoken once. */
export const announceAlert: ScreenReaderPlatform['announceAlert'] = (text) => {
  if (justSpoken.has(text)) return;
  justSpoken.add(text);
  setTimeout(() => justSpoken.delete(text), 1000);
  announce(text);
};

export const roleForLabel: ScreenReaderPlatform['roleForLabel'] = undefined;

export const focusOn: ScreenReaderPlatform['focusOn'] = ({ current }) => {
  if (current) AccessibilityInfo.sendAccessibilityEvent(current as HostInstance, 'focus');
};

/** After this time, a sheet is open. An opening sheet is hidden from the screen reader and can't get the focus. */
const OPENED_MS = 500;

export const focusOnTitle: ScreenReaderPlatform['focusOnTitle'] = (title) => {
  setTimeout(focusOn, OPENED_MS, title);
};

/** After this time, the screen is visible to the screen reader again. Its title is announced later. */
const UNCOVERED_MS = 300;

export const useRestoreFocus: ScreenReaderPlatform['useRestoreFocus'] = (isCovered) => {
  useEffect(() => {
    if (!isCovered) return;
    const { target } = lastClick;
    return () => {
      setTimeout(() => target?.isConnected && focusOn({ current: target }), UNCOVERED_MS);
    };
  }, [isCovered]);
};

export const keepFocus: ScreenReaderPlatform['keepFocus'] = ignoreTapsUntilGone;

export const hideSiblings: ScreenReaderPlatform['hideSiblings'] = () => () => {};
