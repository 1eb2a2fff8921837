import type { BackListener, BackPlatform } from './types';

const listeners: BackListener[] = [];
let goBack: BackListener = () => false;

/** True once a press of Escape has found nobody who wants it. */
let unused = false;

function handleEscape(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  unused = ![...listeners].reverse().some((listener) => listener()) && !goBack();
}

/**
 * The browser's back button can only be noticed by leaving a history entry, so the app keeps some of its own on top.
 * Browsers skip entries that were made without a press or a key, hence all at once, at the first of these: enough for
 * several presses of the back button in a row.
 */
const ENTRIES = 10;
const getPlace = (): number => history.state?.backPlace ?? 0;
let place = 0;

function addEntries() {
  for (let next = getPlace() + 1; next <= ENTRIES; next++)
    history.pushState({ ...history.state, backPlace: next }, '');
  place = ENTRIES;
}

function handleLeaving() {
  const isForward = getPlace() >= place;
  place = getPlace();
  if (isForward) return;
  // As a press of Escape, the press also reaches open dialogs, which keep it from everyone below them.
  unused = false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  if (unused) leave();
  else if (place === 0) addEntries();
}

function leave() {
  const isFirstPage = history.length === ENTRIES + 1;
  if (!isFirstPage) return history.go(-1 - place);
  // There is nowhere to go. From the bottom entry the next press closes the window, or does nothing by itself.
  const steps = place;
  place = 0;
  if (steps > 0) history.go(-steps);
}

/** After a reload, or on coming back from another site, the app doesn't start at the bottom. */
const findPlace = () => {
  place = getPlace();
};

let listening = false;
function listen() {
  if (listening) return;
  listening = true;
  findPlace();
  globalThis.addEventListener('pageshow', findPlace);
  globalThis.addEventListener('keyup', handleEscape);
  globalThis.addEventListener('popstate', handleLeaving);
  globalThis.addEventListener('pointerup', addEntries, true);
  globalThis.addEventListener('keydown', addEntries, true);
}

export const addBackListener: BackPlatform['addBackListener'] = (listener) => {
  listen();
  // An entry of its own: the same function may listen twice.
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
