import type { ScreenReaderPlatform } from './types';

/** A page is never told. Answering no keeps everything visible, and what is announced is heard all the same. */
export const isScreenReaderEnabled: ScreenReaderPlatform['isScreenReaderEnabled'] = async () => false;

export const addScreenReaderListener: ScreenReaderPlatform['addScreenReaderListener'] = () => () => {};

let region: HTMLElement | undefined;

/** Mostly it repeats what the page shows. Whoever searches the page is to find that once, so it stands apart. */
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

/** Long enough to be heard, and gone before somebody comes across it. */
const SPEAKING_MS = 5000;
let silence: ReturnType<typeof setTimeout>;

export const announce: ScreenReaderPlatform['announce'] = (text) => {
  if (!globalThis.document) return;
  const element = getRegion();
  const say = (words: string) => {
    element.textContent = words;
  };
  say('');
  clearTimeout(silence);
  silence = setTimeout(say, SPEAKING_MS, '');
  // Readers speak only what changes in a region that they know, so also the same text twice.
  setTimeout(say, 100, text);
};

export const announceScreen: ScreenReaderPlatform['announceScreen'] = () => {};

export const announceAlert: ScreenReaderPlatform['announceAlert'] = () => {};

export const roleForLabel: ScreenReaderPlatform['roleForLabel'] = 'img';

export const focusOn: ScreenReaderPlatform['focusOn'] = ({ current }) => {
  if (!(current instanceof HTMLElement)) return;
  if (current.tabIndex < 0) {
    // Keys do nothing there, so the keyboard's ring would mislead.
    current.tabIndex = -1;
    current.style.outline = 'none';
  }
  current.focus();
};

export const focusOnTitle: ScreenReaderPlatform['focusOnTitle'] = () => {};

export const useRestoreFocus: ScreenReaderPlatform['useRestoreFocus'] = () => {};

export { hideSiblings, keepFocus } from './keepFocus';
