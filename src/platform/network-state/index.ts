import NetInfo from '@react-native-community/netinfo';
import type { NetworkStatePlatform } from './types';
import { unknown } from './unknown';

/** Until Android has looked for a network, it calls it "unknown", and not connected. */
export const addNetworkListener: NetworkStatePlatform['addNetworkListener'] = (listener) =>
  NetInfo.addEventListener(({ type, isConnected, isInternetReachable }) =>
    listener(type === 'unknown' ? unknown : { isConnected, isInternetReachable }),
  );
