import NetInfo from '@react-native-community/netinfo';
import type { NetworkStatePlatform } from './types';
import { unknown } from './unknown';

/** Android reports the type "unknown", and not connected, until it has looked for a network. */
export const addNetworkListener: NetworkStatePlatform['addNetworkListener'] = (listener) =>
  NetInfo.addEventListener(({ type, isConnected, isInternetReachable }) =>
    listener(type === 'unknown' ? unknown : { isConnected, isInternetReachable }),
  );
