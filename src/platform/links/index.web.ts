import { ignoreSecondTap } from '../press/doubleTap';
import type { LinksPlatform } from './types';

// Taken at the start: it may change while the app runs.
const { href, pathname, search, hash } = location;

const pages = ['http:', 'https:'];
const programs = ['tel:', 'mailto:', 'sms:'];

const parse = (url: string) => {
  try {
    return new URL(url, globalThis.location?.href);
  } catch {
    return null;
  }
};

/** Everything else is refused: a store entry has no program here, and "javascript:" would run with the app's rights. */
export const openUrl: LinksPlatform['openUrl'] = async (url) => {
  const { protocol = '', href = '' } = parse(url) ?? {};
  if (pages.includes(protocol)) globalThis.open(href, '_blank', 'noopener');
  else if (programs.includes(protocol)) globalThis.location.assign(href);
  else throw new Error(`A browser can't open "${url}".`);
  ignoreSecondTap();
};

export const openSettings: LinksPlatform['openSettings'] = async () => {
  throw new Error('A browser keeps its settings to itself.');
};

export const getInitialUrl: LinksPlatform['getInitialUrl'] = async () =>
  pathname + search + hash === '/' ? null : href;

let address = '';
const writeAddress = () => {
  if (address && address !== location.pathname + location.search + location.hash)
    history.replaceState(history.state, '', address);
};
// The entries that are there for the back button keep the address of the screen that they were made on.
globalThis.addEventListener?.('popstate', writeAddress);

export const setAddressBar: LinksPlatform['setAddressBar'] = (path) => {
  address = path;
  writeAddress();
};

/** A page knows its address from the start. */
export const initialUrlTimeout: LinksPlatform['initialUrlTimeout'] = 0;

/** A link always opens a page of its own. */
export const addUrlListener: LinksPlatform['addUrlListener'] = () => () => {};
