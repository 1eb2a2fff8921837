import { createKeyValueStore } from '../key-value-store';
import type { AppInfoPlatform } from './types';

let fresh: boolean | undefined;

/** Stays true during the whole first run. */
export const isFreshInstall: AppInfoPlatform['isFreshInstall'] = async () => {
  if (fresh === undefined) {
    const store = createKeyValueStore('install');
    fresh = store.getString('started') === undefined;
    store.set('started', 'true');
  }
  return fresh;
};
