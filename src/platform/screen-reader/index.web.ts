import type { ScreenReaderPlatform } from './types';

/** A page can't detect a screen reader. With false, everything stays visible, and announcements are still spoken. */
export const isScreenReaderEnabled: ScreenReaderPlatform['isScreenReaderEnabled'] = async () => false;

export const addScreenReaderListener: ScreenReaderPlatform['addScreenReaderListener'] = () => () => {};

let region: HTMLElement | undefined;

/** Mostly repeats text of the page. It is in a shadow root, so that a search in the page doesn't find the text twice. */
function getRegion() {
  if (!region) {
    region = document.createElement('div');
    region.role = 'status';
    region.style.cssText =
      'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); white-space: nowrap';
    const host = document.createElement('div');
    host.attachShadow({ mode: 'closed' }).append(region);
    document.body.append(host);
  }
  return region;
}

/** Long enough to be spoken. After that, the text is removed before anybody comes across it. */
const SPEAKING_MS = 5000;
let clearTimer: ReturnType<typeof setTimeout>;

export const announce: ScreenReaderPlatform['announce'] = (text) => {
  if (!globalThis.document) return;
  const element = getRegion();
  const setText = (words: string) => {
    element.textContent = words;
  };
  setText('');
  clearTimeout(clearTimer);
  clearTimer = setTimeout(setText, SPEAKING_MS, '');
  // Screen readers only speak changes of a region that they know. The delay also lets them speak the same text twice.
  setTimeout(setText, 100, text);
};

export const announceScreen: ScreenReaderPlatform['announceScreen'] = () => {};

export const announceAlert: ScreenReaderPlatform['announceAlert'] = () => {};

export const roleForLabel: ScreenReaderPlatform['roleForLabel'] = 'img';

export const focusOn: ScreenReaderPlatform['focusOn'] = ({ current }) => {
  if (!(current instanceof HTMLElement)) return;
  if (current.tabIndex < 0) {
    // The element doesn't react to keys, so a focus ring would mislead.
    current.tabIndex = -1;
    current.style.outline = 'none';
  }
  current.focus();
};

export const focusOnTitle: ScreenReaderPlatform['focusOnTitle'] = () => {};

export const useRestoreFocus: ScreenReaderPlatform['useRestoreFocus'] = () => {};

export { hideSiblings, keepFocus } from './keepFocus';
