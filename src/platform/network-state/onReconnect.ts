import { addNetworkListener } from './index';

/** Calls back each time the network returns after it was lost. Returns a function that stops this. */
export function onReconnect(callback: () => void) {
  let wasLost = false;
  return addNetworkListener(({ isInternetReachable }) => {
    if (wasLost && isInternetReachable) callback();
    // Null means not known yet.
    wasLost = isInternetReachable === null ? wasLost : !isInternetReachable;
  });
}
