import type { BackListener, BackPlatform } from './types';

const listeners: BackListener[] = [];
let goBack: BackListener = () => false;

/** Whether no listener has handled the last press of Escape. */
let isUnhandled = false;

function handleEscape(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  isUnhandled = ![...listeners].reverse().some((listener) => listener()) && !goBack();
}

/**
 * On a large screen, the shop runs in an iframe. Its own history entries would stop working at a reload, so it uses those
 * of the window.
 */
const page = globalThis.frameElement ? parent : globalThis;

/**
 * A page notices the back button only when a history entry is left, so the app adds entries of its own.
 * Browsers skip entries that were added without a click or a key. So all of them are added at the first one,
 * enough for several presses in a row.
 */
const ENTRIES = 10;
const readIndex = (): number => page.history.state?.backIndex ?? 0;
let currentIndex = 0;

function addEntries() {
  for (let next = readIndex() + 1; next <= ENTRIES; next++)
    page.history.pushState({ ...page.history.state, backIndex: next }, '');
  currentIndex = ENTRIES;
}

function handlePopState() {
  const isForward = readIndex() >= currentIndex;
  currentIndex = readIndex();
  if (isForward) return;
  // Sent as Escape, the press reaches open dialogs first, and they stop it there.
  isUnhandled = false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  if (isUnhandled) leave();
  else if (currentIndex === 0) addEntries();
}

function leave() {
  const isFirstPage = page.history.length === ENTRIES + 1;
  if (!isFirstPage) return page.history.go(-1 - currentIndex);
  // There is no earlier page. From the first entry, the next press closes the window or does nothing.
  const steps = currentIndex;
  currentIndex = 0;
  if (steps > 0) page.history.go(-steps);
}

/** After a reload or a return from another site, the app isn't at its first entry. */
const updateIndex = () => {
  currentIndex = readIndex();
};

let listening = false;
function listen() {
  if (listening) return;
  listening = true;
  updateIndex();
  globalThis.addEventListener('pageshow', updateIndex);
  globalThis.addEventListener('keyup', handleEscape);
  page.addEventListener('popstate', handlePopState);
  globalThis.addEventListener('pointerup', addEntries, true);
  globalThis.addEventListener('keydown', addEntries, true);
}

export const addBackListener: BackPlatform['addBackListener'] = (listener) => {
  listen();
  // A new function for each call, as the same listener may be added twice.
  const entry = () => listener();
  listeners.push(entry);
  return () => {
    const index = listeners.indexOf(entry);
    if (index >= 0) listeners.splice(index, 1);
  };
};

export const setBackFallback: BackPlatform['setBackFallback'] = (fallback) => {
  listen();
  goBack = fallback;
};
