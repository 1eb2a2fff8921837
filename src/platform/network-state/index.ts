import NetInfo from '@react-native-community/netinfo';
import { makeNetworkHook } from './makeNetworkHook';
import type { NetworkStatePlatform } from './types';

export const addNetworkListener: NetworkStatePlatform['addNetworkListener'] = (listener) =>
  NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener({ isConnected, isInternetReachable }),
  );

export const useNetworkState: NetworkStatePlatform['useNetworkState'] = makeNetworkHook(addNetworkListener);
