import { BackHandler } from 'react-native';
import { getPressTime } from '../press/getPressTime';
import type { BackPlatform } from './types';

/** When the customer could see what has come of the last press. */
let drawnAt = -Infinity;

/**
 * A busy phone hands several presses over together. The first counts: a form would ask its question twice, and the third
 * press would be three screens further.
 */
export const addBackListener: BackPlatform['addBackListener'] = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', ({ timeStamp }) => {
    if (getPressTime(timeStamp) < drawnAt) return true;
    const isUsed = listener();
    if (isUsed) {
      drawnAt = Infinity;
      requestAnimationFrame(() => {
        drawnAt = performance.now();
      });
    }
    return isUsed;
  });
  return () => subscription.remove();
};

let removeFallback = () => {};

/** The navigation container listens to the key itself, but lets each press count. */
export const setBackFallback: BackPlatform['setBackFallback'] = (goBack) => {
  removeFallback();
  removeFallback = addBackListener(goBack);
};
