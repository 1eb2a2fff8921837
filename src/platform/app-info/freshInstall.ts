/*
 * Recognises the first run by a stored mark, which the first call reads and then sets.
 */
import { createKeyValueStore } from '../key-value-store';
import type { AppInfoPlatform } from './types';

/**
 * Remembered, as a second read would find the mark.
 */
let isFresh: boolean | undefined;

/** Stays true during the whole first run. */
export const isFreshInstall: AppInfoPlatform['isFreshInstall'] = async () => {
  if (isFresh === undefined) {
    const store = createKeyValueStore('install');
    isFresh = store.getString('started') === undefined;
    store.set('started', 'true');
  }
  return isFresh;
};
