import type { ScreenReaderPlatform } from './types';

/** A page is never told. Answering no keeps everything visible, and what is announced is heard all the same. */
export const isScreenReaderEnabled: ScreenReaderPlatform['isScreenReaderEnabled'] = async () => false;

export const addScreenReaderListener: ScreenReaderPlatform['addScreenReaderListener'] = () => () => {};

let region: HTMLElement | undefined;

function getRegion() {
  if (!region) {
    region = document.createElement('div');
    region.role = 'status';
    region.style.cssText =
      'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); white-space: nowrap';
    document.body.append(region);
  }
  return region;
}

export const announce: ScreenReaderPlatform['announce'] = (text) => {
  if (!globalThis.document) return;
  const element = getRegion();
  element.textContent = '';
  // Readers speak only what changes in a region that they know, so also the same text twice.
  setTimeout(() => {
    element.textContent = text;
  }, 100);
};

export const focusOn: ScreenReaderPlatform['focusOn'] = ({ current }) => {
  if (!(current instanceof HTMLElement)) return;
  if (current.tabIndex < 0) current.tabIndex = -1;
  current.focus();
};
