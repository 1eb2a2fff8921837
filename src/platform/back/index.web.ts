import { makeBackHook } from './makeBackHook';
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
 * The browser's back button can only be noticed by leaving a history entry, so the app keeps one of its own on top.
 * Browsers skip entries that were made without a press or a key, hence at the first of these.
 */
const isOnOwnEntry = () => !!history.state?.isBackEntry;
const addOwnEntry = () => {
  if (!isOnOwnEntry()) history.pushState({ ...history.state, isBackEntry: true }, '');
};

function handleLeaving() {
  if (isOnOwnEntry()) return;
  // As a press of Escape, the press also reaches open dialogs, which keep it from everyone below them.
  unused = false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  if (unused) history.back();
  else addOwnEntry();
}

let listening = false;
function listen() {
  if (listening) return;
  listening = true;
  globalThis.addEventListener('keyup', handleEscape);
  globalThis.addEventListener('popstate', handleLeaving);
  globalThis.addEventListener('pointerup', addOwnEntry, true);
  globalThis.addEventListener('keydown', addOwnEntry, true);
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

export const useBackListener: BackPlatform['useBackListener'] = makeBackHook(addBackListener);
