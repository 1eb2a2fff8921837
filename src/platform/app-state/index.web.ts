/*
 * Derives the app state from the page's visibility, so "inactive" doesn't occur here.
 */
import type { AppStatePlatform } from './types';

/**
 * Without a document, the state is "active".
 */
export const getAppState: AppStatePlatform['getAppState'] = () =>
  globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active';

export const addAppStateListener: AppStatePlatform['addAppStateListener'] = (listener) => {
  const listen = () => listener(getAppState());
  // The event bubbles from the document to the window.
  globalThis.addEventListener('visibilitychange', listen);
  return () => globalThis.removeEventListener('visibilitychange', listen);
};
