import { BackHandler } from 'react-native';
import { getPressTime } from '../press/getPressTime';
import type { BackPlatform } from './types';

/** The time at which the result of the last press was on the screen. */
let renderedAt = -Infinity;

/**
 * A busy phone delivers several presses at once. Only the first one counts, as the customer hadn't seen its
 * result yet: the others would leave further screens.
 */
export const addBackListener: BackPlatform['addBackListener'] = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', ({ timeStamp }) => {
    if (getPressTime(timeStamp) < renderedAt) return true;
    const isUsed = listener();
    if (isUsed) {
      renderedAt = Infinity;
      requestAnimationFrame(() => {
        renderedAt = performance.now();
      });
    }
    return isUsed;
  });
  return () => subscription.remove();
};

let removeFallback = () => {};

/** The navigation container's own listener would handle every press, even several at once. */
export const setBackFallback: BackPlatform['setBackFallback'] = (goBack) => {
  removeFallback();
  removeFallback = addBackListener(goBack);
};
