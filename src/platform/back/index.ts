import { BackHandler } from 'react-native';
import { makeBackHook } from './makeBackHook';
import type { BackPlatform } from './types';

export const addBackListener: BackPlatform['addBackListener'] = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

/** The navigation container listens to the key itself. */
export const setBackFallback: BackPlatform['setBackFallback'] = () => {};

export const useBackListener: BackPlatform['useBackListener'] = makeBackHook(addBackListener);
