import { addNetworkListener } from './index';

/** Each time the network is back after it was lost. Returns what ends this. */
export function onReconnect(callback: () => void) {
  let wasLost = false;
  return addNetworkListener(({ isInternetReachable }) => {
    if (wasLost && isInternetReachable) callback();
    // Null says nothing yet.
    wasLost = isInternetReachable === null ? wasLost : !isInternetReachable;
  });
}
