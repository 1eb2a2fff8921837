import { BackHandler } from 'react-native';
import { makeBackHook } from './makeBackHook';
import type { BackPlatform } from './types';

let isUndrawn = false;

/** Of several presses that a busy phone hands over together the first counts: a form would ask its question twice. */
export const addBackListener: BackPlatform['addBackListener'] = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    if (isUndrawn) return true;
    isUndrawn = listener();
    requestAnimationFrame(() => {
      isUndrawn = false;
    });
    return isUndrawn;
  });
  return () => subscription.remove();
};

/** The navigation container listens to the key itself. */
export const setBackFallback: BackPlatform['setBackFallback'] = () => {};

export const useBackListener: BackPlatform['useBackListener'] = makeBackHook(addBackListener);
