import { AccessibilityInfo, type HostInstance } from 'react-native';
import { ignoreTapsUntilGone } from '../double-tap/doubleTap';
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

/** A navigator opens before the screen in it. */
export const announceScreen: ScreenReaderPlatform['announceScreen'] = (title) => {
  clearTimeout(screenTimer);
  screenTimer = setTimeout(announce, 500, title);
};

const justSpoken = new Set<string>();

/** What fails in many places at once says so once. */
export const announceAlert: ScreenReaderPlatform['announceAlert'] = (text) => {
  if (justSpoken.has(text)) return;
  justSpoken.add(text);
  setTimeout(() => justSpoken.delete(text), 1000);
  announce(text);
};

export const roleOfNamed: ScreenReaderPlatform['roleOfNamed'] = undefined;

export const focusOn: ScreenReaderPlatform['focusOn'] = ({ current }) => {
  if (current) AccessibilityInfo.sendAccessibilityEvent(current as HostInstance, 'focus');
};

export const focusOnTitle: ScreenReaderPlatform['focusOnTitle'] = focusOn;

export const keepPlace: ScreenReaderPlatform['keepPlace'] = ignoreTapsUntilGone;

export const coverNeighbours: ScreenReaderPlatform['coverNeighbours'] = () => () => {};
