import { ignoreSecondTap } from '../press/doubleTap';
import type { LinksPlatform } from './types';

// Read at the start, as the address changes while the app runs.
const { href, pathname, search, hash } = location;

const webProtocols = ['http:', 'https:'];
const appProtocols = ['tel:', 'mailto:', 'sms:'];

const parse = (url: string) => {
  try {
    return new URL(url, globalThis.location?.href);
  } catch {
    return null;
  }
};

/** Rejects other protocols: a browser can't open a store entry, and "javascript:" would run with the app's rights. */
export const openUrl: LinksPlatform['openUrl'] = async (url) => {
  const { protocol = '', href = '' } = parse(url) ?? {};
  if (webProtocols.includes(protocol)) globalThis.open(href, '_blank', 'noopener');
  else if (appProtocols.includes(protocol)) globalThis.location.assign(href);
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
// The history entries for the back button still have the address of the screen on which they were added.
globalThis.addEventListener?.('popstate', writeAddress);

export const setAddressBar: LinksPlatform['setAddressBar'] = (path) => {
  address = path;
  writeAddress();
};

/** A page knows its address from the start. */
export const initialUrlTimeout: LinksPlatform['initialUrlTimeout'] = 0;

/** A link always loads the page again. */
export const addUrlListener: LinksPlatform['addUrlListener'] = () => () => {};
